namespace Events;

/// <summary>Enough to play the bayou by, until it has a balance of its own.</summary>
static class SwampNumbers
{
    public const string Sample = """
        {"_stM":60,"_mxB":75,"_initSt":[10,25,50,75],"_stages":[1,10,25,50],"_a":4,"_b":0.11,"_addC":[1,12,150,1800,22000,260000],
         "_unlockPrices":["5","300","6K","90K","1.4M","20M"],"_starMult":[1,10,25,50],
         "_balP":[{"_s":2,"_m":[1,2,3,2]},{"_s":12,"_m":[1,2,3,2]},{"_s":72,"_m":[1,2,3,2]},{"_s":432,"_m":[1,2,3,2]},{"_s":2592,"_m":[1,2,3,2]},
         {"_s":15552,"_m":[1,2,3,2]}],
         "_durs":[{"_k":37,"_v":5},{"_k":38,"_v":5},{"_k":39,"_v":5},{"_k":40,"_v":5},{"_k":41,"_v":5},{"_k":42,"_v":5}],
         "_lvlUpg":[{"Type":4,"CostStr":"20","Par0":"SwampLouisianaGreenFuel"},{"Type":4,"CostStr":"900","Par0":"SwampLouisianaGrill"},
         {"Type":4,"CostStr":"18K","Par0":"SwampLouisianaMotel"},{"Type":4,"CostStr":"270K","Par0":"SwampLouisianaRepairs"},
         {"Type":4,"CostStr":"4.2M","Par0":"SwampLouisianaLaundry"},{"Type":4,"CostStr":"60M","Par0":"SwampLouisianaBar"},{"Type":1,"CostStr":"40","Value":2},
         {"Type":1,"CostStr":"250","Value":2},{"Type":1,"CostStr":"2K","Value":2},{"Type":1,"CostStr":"15K","Value":2},{"Type":1,"CostStr":"120K","Value":2},
         {"Type":1,"CostStr":"1M","Value":2},{"Type":1,"CostStr":"8M","Value":2}],
         "_lQs":[{"Pref":"swamp_0","Type":31,"Value":1,"Par0":"SwampLouisianaGreenFuel"},{"Pref":"swamp_1","Type":31,"Value":1,"Par0":"SwampLouisianaGrill"},
         {"Pref":"swamp_2","Type":31,"Value":1,"Par0":"SwampLouisianaMotel"},{"Pref":"swamp_3","Type":31,"Value":1,"Par0":"SwampLouisianaRepairs"},
         {"Pref":"swamp_4","Type":31,"Value":1,"Par0":"SwampLouisianaLaundry"},{"Pref":"swamp_5","Type":31,"Value":1,"Par0":"SwampLouisianaBar"}],
         "_lQrews":[{"Par0":"CurrencyGem","Par1":"Currency","Par2":"1"},{"Par0":"CurrencyGem","Par1":"Currency","Par2":"1"},
         {"Par0":"CurrencyGem","Par1":"Currency","Par2":"1"},{"Par0":"CurrencyGem","Par1":"Currency","Par2":"1"},
         {"Par0":"CurrencyGem","Par1":"Currency","Par2":"1"},{"Par0":"CurrencyGem","Par1":"Currency","Par2":"1"}],"_qRews":[{"List":["rare"]}],
         "_inv":[{"_g":20,"_a":0,"_c":600}],"_stDel":300,"_evCPr":2,"_aut":[{"_st":37,"_lr":1},{"_st":38,"_lr":1},{"_st":39,"_lr":1},{"_st":40,"_lr":1},
         {"_st":41,"_lr":1},{"_st":42,"_lr":1}],
         "_manPrKeys":[3000,3001,3002,3003,3004,3005,3006,3007],"_manPrValues":[{"List":[2,3,5]},{"List":[2,3,5]},{"List":[2,3,5]},{"List":[2,3,5]},
         {"List":[2,3,5]},{"List":[2,3,5]},{"List":[2,3,5]},{"List":[2,3,5]}],
         "_manPric":[{"_k":0,"_v":{"List":[0,5,10]}},{"_k":1,"_v":{"List":[0,5,10]}},
         {"_k":2,"_v":{"List":[0,5,10]}}],"_manDupl":[{"_k":0,"_v":{"List":[0,1,2]}},{"_k":1,"_v":{"List":[0,1,2]}},{"_k":2,"_v":{"List":[0,1,2]}}]}
        """;
}

namespace Events;

/// <summary>Enough to try the playground out. The event's own balance takes their place.</summary>
static class SampleNumbers
{
    public const string Text = """
        {"_stM":10,"_mxB":100,"_initSt":[10,25,50,75,100],"_stages":[1,25,50,75],"_a":4,"_b":0.09,"_addC":[1,8,40,200,1000,5000],
         "_unlockPrices":["5","60","500","4K","30K","250K"],"_starMult":[0,10,25,50,75,100],
         "_balP":[{"_s":1,"_m":[1,2,2,2,2,3]},{"_s":8,"_m":[1,2,2,2,2,3]},{"_s":50,"_m":[1,2,2,2,2,3]},{"_s":300,"_m":[1,2,2,2,2,3]},
                  {"_s":1800,"_m":[1,2,2,2,2,3]},{"_s":9000,"_m":[1,2,2,2,2,3]}],
         "_durs":[{"_k":25,"_v":4},{"_k":26,"_v":5},{"_k":27,"_v":5},{"_k":28,"_v":6},{"_k":29,"_v":6},{"_k":30,"_v":7}],
         "_lvlUpg":[{"Type":4,"CostStr":"3","Par0":"TankShootingRange"},{"Type":1,"CostStr":"10","Value":3},{"Type":4,"CostStr":"30","Par0":"TankSlalom"},
                    {"Type":1,"CostStr":"90","Value":4},{"Type":4,"CostStr":"250","Par0":"TankBridge"},{"Type":1,"CostStr":"900","Value":4},
                    {"Type":4,"CostStr":"2K","Par0":"TankLongShot"},{"Type":4,"CostStr":"15K","Par0":"TankIronDrift"},{"Type":1,"CostStr":"40K","Value":4},
                    {"Type":4,"CostStr":"120K","Par0":"TankHellPit"}],
         "_lQs":[{"Pref":"tanks_open","Type":31,"Value":1,"Par0":"TankShootingRange"},{"Pref":"tanks_slalom","Type":31,"Value":1,"Par0":"TankSlalom"}],
         "_lQrews":[{"Par0":"CurrencyGem","Par1":"Currency","Par2":"1"},{"Par0":"CurrencyGem","Par1":"Currency","Par2":"1"}],
         "_qRews":[{"List":["rare"]}],"_inv":[{"_g":3,"_a":5,"_c":20}],"_stDel":120,"_evCPr":2,
         "_aut":[{"_st":25,"_lr":1},{"_st":26,"_lr":1},{"_st":27,"_lr":1},{"_st":28,"_lr":1},{"_st":29,"_lr":1},{"_st":30,"_lr":1}],
         "_manPrKeys":[1000,1001,1002,1003,1004,1005,1006,1007],
         "_manPrValues":[{"List":[2,4]},{"List":[2,4]},{"List":[2,4]},{"List":[2,4]},{"List":[2,4]},{"List":[2,4]},{"List":[2]},{"List":[2]}],
         "_manPric":[{"_k":0,"_v":{"List":[0,5]}}],"_manDupl":[{"_k":0,"_v":{"List":[0,1]}}]}
        """;
}

using Grpc.Core;
using LiveOps;
using static LiveOps.ExternalPaymentStatus;

namespace Backend;

/// <summary>Keeps the books of the players' payments. It takes test cards only and charges nothing.</summary>
sealed class TestTill(Database database)
{
    const int MaxProductIdLength = 100;

    static readonly TimeSpan SlowPayment = TimeSpan.FromMinutes(1);

    readonly Callers _buyers = new(mostAnHour: 300);

    /// <summary>A payment that is known stays as it is. One too many is not made, and stays unknown.</summary>
    public ExternalPayment Start(Call call, StartPaymentRequestDto request)
    {
        if (request is not { ProductId.Length: > 0 and <= MaxProductIdLength, Cents: > 0 })
            throw new RpcException(new(StatusCode.InvalidArgument, ""));
        if (!_buyers.MayBring(1, call.Caller, call.Now))
            return GetStatus(call, request.PaymentId);
        DateTime? paid = request.Card switch { TestCard.Good => call.Now, TestCard.Slow => call.Now + SlowPayment, _ => null };
        database.Execute($"""
            INSERT OR IGNORE INTO payment (usr_id, id, product, cents, paid, is_completed, device_id)
            VALUES ({call.UsrId}, {request.PaymentId}, {request.ProductId}, {request.Cents}, {paid}, 0, {call.Device.Id})
            """);
        return GetStatus(call, request.PaymentId);
    }

    public ExternalPayment GetStatus(Call call, Guid paymentId)
    {
        Adopt(call, paymentId);
        return database.Find($"SELECT id, product, paid, is_completed FROM payment WHERE usr_id = {call.UsrId} AND id = {paymentId}", row => Read(row, call.Now))
            ?? new(paymentId, "", Unknown);
    }

    /// <summary>
    /// Payments whose goods the caller's machine can hand over. Only the machine that paid gets them, because it may have done so without being able to
    /// report it. If that machine has left the account, any other of the player's gets them.
    /// </summary>
    public ExternalPayment[] GetRestorable(Call call)
    {
        database.Execute($"UPDATE payment SET device_id = {call.Device.Id} WHERE usr_id = {call.UsrId} AND device_id = {Devices.Left}");
        return
        [
            .. database.Query(
                $"""
                SELECT id, product, paid, is_completed FROM payment
                WHERE usr_id = {call.UsrId} AND device_id = {call.Device.Id} AND paid IS NOT NULL AND is_completed = 0 ORDER BY paid
                """,
                row => Read(row, call.Now)),
        ];
    }

    /// <summary>The player has his goods.</summary>
    public ExternalPayment Complete(Call call, Guid paymentId)
    {
        database.Execute($"""
            UPDATE payment SET is_completed = 1, taken_on = {call.Device.Id} WHERE usr_id = {call.UsrId} AND id = {paymentId} AND paid <= {call.Now} AND is_completed = 0
            """);
        return GetStatus(call, paymentId);
    }

    /// <summary>
    /// Gives a payment to the caller if the machine that paid has left its account. That machine plays on as a new player, who is to get his goods. Only
    /// his games know the payment's id, and the first that asks gets it: this machine, or another one of the old account.
    /// </summary>
    void Adopt(Call call, Guid paymentId) => database.Execute($"""
        UPDATE payment SET usr_id = {call.UsrId}, device_id = {call.Device.Id} WHERE id = {paymentId} AND device_id = {Devices.Left}
        """);

    static ExternalPayment Read(Row row, DateTime now) => new(row.GetGuid(0), row.GetText(1), row.GetTimeOrNull(2) switch
    {
        null => Declined,
        _ when row.GetBool(3) => Completed,
        var paid => paid <= now ? Paid : Pending,
    });
}

namespace Playhouse.Shell;

/// <summary>
/// Lets the trolleys around a ride go round while it is in the middle of the fair. Sits beside their <see cref="AttractionRails"/>.
/// </summary>
internal sealed class TrolleyDrive : RideMotor
{
    /// <summary>The parameter of their animator that says how much of the way round they have gone.</summary>
    internal static readonly NameId Way = "Way";

    private AttractionRails Rails => field ??= Get<AttractionRails>()!;

    protected override bool IsOn => Rails.Attraction.isInFocus;

    protected override void Place(float share)
    {
        Rails.StartAnimation(isNext: false);
        Rails._animator!.Set(Way, share);
    }

    protected override void OnHalt() => Rails.StopAnimation();
}

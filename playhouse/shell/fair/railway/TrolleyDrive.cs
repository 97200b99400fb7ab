namespace Playhouse.Shell;

/// <summary>
/// Lets the trolleys around a ride go round while it is in the middle of the fair. Sits beside their <see cref="AttractionRails"/>.
/// </summary>
internal sealed class TrolleyDrive : RideMotor
{
    /// <summary>The parameter of their animator that says how much of the way round they have gone.</summary>
    internal static readonly NameId Way = "Way";

    private AttractionRails _rails => field ??= Get<AttractionRails>()!;

    protected override bool IsOn => _rails.Attraction.isInFocus;

    protected override void Place(float share)
    {
        _rails.StartAnimation(isNext: false);
        _rails._animator!.Set(Way, share);
    }

    protected override void OnHalt() => _rails.StopAnimation();
}

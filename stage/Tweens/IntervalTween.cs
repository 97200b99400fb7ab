namespace Stage;

/// <summary>A tween that moves nothing and only takes time, for intervals and delayed calls.</summary>
internal sealed class IntervalTween(float seconds) : Tween(null, seconds)
{
    private protected override void ReadStart(bool goesOn) { }

    private protected override void Show(float share, int pass) { }
}

namespace Stage;

/// <summary>Moves nothing; its end is what counts.</summary>
internal sealed class PauseTween(float seconds) : Tween(null, seconds)
{
    private protected override void ReadStart(bool goesOn) { }

    private protected override void Show(float share, int pass) { }
}

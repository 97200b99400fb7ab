namespace Playhouse.Games.Planes;

/// <summary>A pigeon that does its errand once, each time it comes.</summary>
public sealed class PigeonController : Component
{
    internal readonly SceneEvent _tapped = new();

    private static readonly NameId Tap = "Tap";

    private bool _isTapped;

    protected override void OnEnable() => _isTapped = false;

    public void OnTap()
    {
        if (_isTapped)
            return;
        _isTapped = true;
        Get<Animator>()!.Set(Tap);
        _tapped.Raise();
    }
}

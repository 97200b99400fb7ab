namespace Playhouse.Games.Planes;

/// <summary>Opens once, at the first touch of a finger or the plane. While the pilot has no time for presents it only wobbles.</summary>
public sealed class Wrapping : Component
{
    internal Animator _animator = null!;
    internal readonly SceneEvent _opened = new();

    private static readonly NameId _opens = "Opens";
    private static readonly NameId _wobbles = "Wobbles";

    private bool _isOpen;

    /// <summary>It comes back closed.</summary>
    protected override void OnEnable() => _isOpen = false;

    public void Open()
    {
        if (_isOpen)
            return;
        _isOpen = PresentContent.IsExpected;
        _animator.Set(_isOpen ? _opens : _wobbles);
        if (_isOpen)
            _opened.Raise();
    }
}

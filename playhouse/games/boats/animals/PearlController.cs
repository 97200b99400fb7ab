namespace Playhouse.Games.Boats;

/// <summary>A shell that stays open once its pearl is gone.</summary>
public sealed class PearlController : Component
{
    internal Transform? _transformPearlInnerPart;
    internal Animator _animator = null!;

    /// <summary>A pearl that has moved less than this is still there: the shell itself moves a little.</summary>
    private const float MinWay = 0.5f;

    private static readonly NameId _idleOpened = "Pearl_IdleOpened";
    private static readonly NameId _open = "open";

    private Vector3 _initialPositionPearlInnerPart;

    private bool IsPearlThere => _transformPearlInnerPart.Alive() is { } pearl
        && Vector3.Distance(pearl.Position, _initialPositionPearlInnerPart) < MinWay;

    protected override void OnStart() => _initialPositionPearlInnerPart = _transformPearlInnerPart?.Position ?? Vector3.Zero;

    /// <summary>Opens the shell, for a moment where its pearl is still there.</summary>
    public void KeepShellOpen()
    {
        if (IsPearlThere)
            _animator.Set(_open);
        else
            _animator.Play(_idleOpened);
    }
}

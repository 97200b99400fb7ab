namespace Playhouse.Games.MagicSchool;

/// <summary>Turns into sparkles when it is touched, and can be found again. Its <see cref="MenuGhosts"/> lead it.</summary>
public sealed class MenuTouchableGhost : MenuTouchableObject
{
    internal SpriteRenderer _ghostBody = null!;
    internal SceneObject _ghostFace = null!;

    /// <summary>Where it is found in turn, seen from its first place.</summary>
    internal Vector3[] _hidingPlaces = [];

    private int _timesFound;

    protected override ASignal? Wand => null;

    protected override Vector3 Shift => _hidingPlaces[_timesFound % _hidingPlaces.Length];

    public override void InitObject()
    {
        base.InitObject();
        Show(true);
    }

    public override void OnTapAction()
    {
        base.OnTapAction();
        _timesFound++;
        Show(false);
        _animator.Enabled = false;
    }

    private void Show(bool isSeen) => _ghostBody.Enabled = _ghostFace.Active = isSeen;
}

namespace Playhouse.Games.MagicSchool;

/// <summary>Fades all below its object before something else may begin. Switched on again, it is seen as ever.</summary>
internal sealed class GroupFadeOut : Component
{
    private const float Seconds = 0.4f;

    private UiGroup _group = null!;

    protected override void OnWake() => _group = SceneObject.Add(new UiGroup());

    protected override void OnEnable() => _group.Alpha = 1;

    public void Leave(Action gone) => _group.FadeTo(0, Seconds).OnDone(gone);
}

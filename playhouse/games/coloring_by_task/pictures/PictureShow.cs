using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Brings one picture after the other: the frame goes up with the old one, and comes down with the new.</summary>
internal sealed class PictureShow : Component
{
    private const float OutOfSight = 11;

    internal ColoringVisualizationProvider _provider = null!;

    /// <summary>Raised when the child wants to go on after the last picture of a collection.</summary>
    internal readonly SceneEvent _ended = new();

    private Vector3 _home;
    private BaseGameplayData? _next;
    private ContentLoad? _drawings;

    protected override void OnWake() => _home = Transform.LocalPosition;

    public void Show(BaseGameplayData picture)
    {
        _next = null;
        _provider.Dispose();
        _provider.InitialProvider(picture);
    }

    /// <summary>Tells what follows, so that its drawings are there in time.</summary>
    public void Prepare(BaseGameplayData next)
    {
        _next = next;
        _drawings?.Release();
        _drawings = Content.Load(PictureTemplate.FolderOf(next.Name)).BoundTo(SceneObject);
    }

    public void GoOn()
    {
        if (_next is { } next)
            Transform.MoveLocalTo(_home + (0, OutOfSight, 0), 0.4f).Ease(Ease.InCubic).BoundTo(this).OnDone(() =>
            {
                Show(next);
                PictureRow.Remember(next.Name);
            });
        else
            _ended.Raise();
    }

    /// <summary>Lowers the frame, with the next picture in it.</summary>
    public void Lower() => Transform.MoveLocalTo(_home, 0.5f).Ease(Ease.OutCubic).BoundTo(this);
}

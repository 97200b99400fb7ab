namespace Playhouse.Gameplay;

/// <summary>Plays a movement of the figure that it sits on.</summary>
public sealed class ClipPlayerAsync : Component, IVisualizer
{
    internal Clip _clip = null!;

    public async Task Visualize(CancellationToken cancellation)
    {
        (Get<ClipPlayer>() ?? SceneObject.Add<ClipPlayer>()).Play(_clip);
        await Tweens.Interval(_clip.Length).BoundTo(this).KilledBy(cancellation);
    }
}

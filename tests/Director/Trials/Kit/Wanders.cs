using Stage;

namespace Director.Trials.Kit;

/// <summary>Moves slowly to and fro; a camera zooms meanwhile.</summary>
internal sealed class Wanders : Component
{
    internal Vector3 _way;

    protected internal override void OnStart()
    {
        Transform.MoveTo(Transform.Position + _way, 4).Ease(Ease.InOutSine).Endless(Loop.BackAndForth);
        if (Get<Camera>() is { } camera)
            Tweens.To(camera, static c => c.Size, static (c, size) => c.Size = size, 4.7f, 7).Endless(Loop.BackAndForth);
    }
}

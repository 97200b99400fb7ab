using Stage;

namespace Director.Trials.Driving;

/// <summary>Hangs in the air until the car flies through it.</summary>
internal sealed class StarToCatch : Component, ITriggerEnter
{
    internal ParticleEmitter _sparkles = null!;

    protected internal override void OnStart() => Transform.TurnBy(8, 0.9f).Ease(Ease.InOutSine).Endless(Loop.BackAndForth);

    public void OnTriggerEnter(Collider other)
    {
        if (other.Body?.SceneObject.GetAbove<CarControls>() == null)
            return;
        Get<Collider>()!.Enabled = false;
        Content.Sound("star").PlayOnce();
        _sparkles.EmitAt(Transform.Position, 16);
        Transform.MoveYTo(Transform.Position.Y + 1.5f, 0.4f);
        Transform.ScaleTo(0, 0.4f).Ease(Ease.InBack).OnDone(SceneObject.Destroy);
    }
}

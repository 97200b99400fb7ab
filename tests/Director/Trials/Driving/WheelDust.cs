using Stage;

namespace Director.Trials.Driving;

/// <summary>Leaves puffs of dust behind while it rolls fast over the ground.</summary>
internal sealed class WheelDust : Component, IContactStay
{
    internal ParticleEmitter _dust = null!;
    internal float _speed = 6;

    private int _steps;

    public void OnContactStay(Contact contact)
    {
        if (contact.Other.Body == null && MathF.Abs(Get<Body>()!.Velocity.X) > _speed && ++_steps % 3 == 0)
            _dust.EmitAt(contact.Point, 1);
    }
}

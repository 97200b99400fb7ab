namespace Playhouse.Games.Boats;

/// <summary>Sand that flies up where a boat scrapes over it.</summary>
public sealed class SandParticles : Component, IContactEnter, IContactStay, IContactExit
{
    /// <summary>Dust for as long as the boat scrapes.</summary>
    internal ParticleEmitter _sandParticles = null!;

    /// <summary>A burst when the boat hits the sand.</summary>
    internal ParticleEmitter _sandCollideParticles = null!;

    protected override void OnStart() => _sandParticles.Emits = false;

    public void OnContactEnter(Contact contact)
    {
        if (!contact.Other.IsBoat())
            return;
        _sandCollideParticles.Transform.Position = contact.Point;
        _sandCollideParticles.Play();
        _sandParticles.Transform.Position = contact.Point;
        _sandParticles.Emits = true;
    }

    public void OnContactStay(Contact contact)
    {
        if (contact.Other.IsBoat())
            _sandParticles.Transform.Position = contact.Point;
    }

    public void OnContactExit(Contact contact)
    {
        if (contact.Other.IsBoat())
            _sandParticles.Emits = false;
    }
}

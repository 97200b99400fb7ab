namespace Playhouse.Games.Planes;

/// <summary>Lets a state of a figure be heard, and seen by an effect, each time that it begins.</summary>
public sealed class SoundsAndParticlesSwitcher : StateBehaviour
{
    /// <summary>The name of the clip, for the figure's own source.</summary>
    internal string _audio = "";

    /// <summary>The part of the figure that has the effect.</summary>
    internal string? _particles;

    public override void OnEnter(Animator animator)
    {
        if (animator.Get<SoundSource>() is not { } source)
            return;
        source.Clip = Content.Sound(_audio);
        source.Play();
        if (_particles != null)
            animator.SceneObject.Find(_particles)?.Get<ParticleEmitter>()?.Play();
    }
}

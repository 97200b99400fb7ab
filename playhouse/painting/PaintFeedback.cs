/*
 * Holds one particle effect and one looping sound for the painter. SetEffect and SetSound prepare
 * them for a tool, ShowEffect and PlaySound start them, and Stop ends both while keeping them for
 * the next stroke.
 */
namespace Playhouse.Painting;

/// <summary>What is seen and heard at the finger while it paints.</summary>
internal sealed class PaintFeedback(SceneObject painter)
{
    private ParticleEmitter? _effect;
    private SoundSource? _sound;

    public void SetColor(Color color)
    {
        if (_effect.Alive() != null)
            _effect!.StartColor = color;
    }

    public void SetEffect(Template? template, Color color)
    {
        _effect.Alive()?.SceneObject.Destroy();
        _effect = template?.Make(painter).Get<ParticleEmitter>();
        if (_effect == null)
            return;
        // A new effect must stay still until ShowEffect has moved it to the finger.
        _effect.PlayOnEnable = false;
        _effect.Stop();
        SetColor(color);
    }

    public void SetSound(SoundClip? clip)
    {
        _sound ??= painter.Add("Audio", new SoundSource { Loops = true }).Get<SoundSource>()!;
        _sound.Clip = clip;
    }

    public void ShowEffect(Vector3 at)
    {
        if (_effect.Alive() is not { } effect)
            return;
        effect.Transform.Position = at;
        effect.RateFactor = Chance.Share() + 0.1f;
        effect.Play();
    }

    public void PlaySound()
    {
        // A clip that is already playing is left alone, so repeated calls don't restart it.
        if (_sound is { IsPlayingClip: false })
            _sound.Play();
    }

    public void Stop()
    {
        _effect.Alive()?.Stop();
        _sound?.Stop();
    }
}

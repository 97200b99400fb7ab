using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The darkness of the room, and what glows in it while the animal sleeps.</summary>
internal sealed class LullabySceneEffects : SoleComponent<LullabySceneEffects>
{
    internal SceneObject rearParticles = null!;

    /// <summary>The dark along the edges of the room. Its alpha is the darkness, which <see cref="Nightfall"/> follows.</summary>
    internal Renderer blackOut = null!;

    /// <summary>The blue of the night, with nothing of it to be seen yet.</summary>
    public static Color Bright => new(0, 0.1f, 0.333f, 0);

    protected override void OnWake() => PublishIfFirst();

    public void BlackoutSwitcher(float alpha, float duration)
    {
        Tweens.Kill(blackOut);
        blackOut.FadeTo(alpha, duration);
    }

    public void GlowParticlesSwitcher(bool isOn) => rearParticles.Active = isOn;

    public void ResetEffects()
    {
        Tweens.Kill(blackOut);
        blackOut.Color = Bright;
        GlowParticlesSwitcher(false);
    }
}

/*
 * Blends a glow image in and out in an endless cycle and keeps a particle object beside it.
 * StartAll and StopAll run both halves; Pause halts and resumes them, but only between those two
 * calls, since isAnimating guards it. Each cycle is a delay tween followed by a color tween whose
 * completion calls StartGlow again, so the glow lasts until StopTweens drops both.
 */
using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>Lets a book glow, with particles around it.</summary>
public sealed class BookGlow : Component
{
    private const float DimmestAlpha = 0.6f;
    private const float Swing = 0.5f;

    internal Template? particleTemplate;
    internal Image glowImage = null!;

    /// <summary>The paper in which the book comes.</summary>
    internal Image? presentImage;

    /// <summary>Black stands for the color that the glow has.</summary>
    internal Color glowColor = Color.Black;

    private SceneObject? particle;
    private TweenUI.Base? tweenGlow;
    private TweenUI.Base? tweenDelay;
    private bool isAnimating;
    private bool isPaused;

    /// <summary>Rests, or goes on. It does nothing while the book doesn't glow.</summary>
    public bool Pause
    {
        set
        {
            // A repeated value changes nothing, so resuming twice doesn't restart the glow.
            if (!isAnimating || isPaused == value)
                return;
            isPaused = value;
            if (value)
            {
                StopGlow();
                StopAnimatingParticles();
            }
            else
            {
                StartAnimatingParticles();
                StartGlow(0);
            }
        }
    }

    protected override void OnDestroy() => StopGlow();

    public void StartAll()
    {
        (isAnimating, isPaused) = (true, false);
        StartAnimatingParticles();
        StartGlow(0);
    }

    public void StopAll()
    {
        isAnimating = isPaused = false;
        StopGlow();
        StopAnimatingParticles();
    }

    /// <param name="delay">Seconds before it lights up, and again before each further time.</param>
    public void StartGlow(float delay)
    {
        // Black is replaced by the image's own color before the tween alters its alpha; a clear
        // color means that no glow is started.
        if (glowColor == Color.Black)
            glowColor = glowImage.Color;
        if (glowColor == Color.Clear)
            return;
        StopTweens();
        tweenDelay = TweenUI.Delay(delay, () =>
        {
            glowImage.SceneObject.Active = true;
            // With share at 0.5 the alpha is 0.5 * 0.5 + 0.6 = 0.85.
            tweenGlow = TweenUI.Value()
                .OnUpdate(share => glowImage.Color = glowColor.WithAlpha(Swing * share + DimmestAlpha))
                .PingPong.OnComplete(() => StartGlow(delay)).Start(this);
        }).Start(this);
    }

    public void StopGlow()
    {
        StopTweens();
        presentImage?.SceneObject.Active = false;
        glowImage.SceneObject.Active = false;
    }

    public void StartAnimatingParticles()
    {
        // Stopping destroys the object and clears the field, so a resume makes a new one here.
        particle ??= particleTemplate?.Make(SceneObject);
        particle?.Active = true;
        foreach (var emitter in particle?.GetAllBelow<ParticleEmitter>() ?? [])
            emitter.Play();
    }

    public void StopAnimatingParticles()
    {
        particle?.Destroy();
        particle = null;
    }

    public void SetParticleSortingOrder(int order)
    {
        // Reaches only a particle object that exists, so call it after StartAnimatingParticles.
        foreach (var renderer in particle?.GetAllBelow<Renderer>(Search.All) ?? [])
            renderer.Order = order;
    }

    public void SetGlowColor(Color color) => glowColor = color;

    private void StopTweens()
    {
        tweenDelay?.Stop();
        tweenGlow?.Stop();
        (tweenDelay, tweenGlow) = (null, null);
    }
}

namespace Playhouse.Games.AnimalMixing;

/// <summary>Bedtime: once the blanket is on and the lamp is off, in either order, the animal falls asleep and the sheep come.</summary>
internal sealed class LullabyController : SceneController
{
    internal Animator _animalAnimator = null!;
    internal SleepAnimal _sleepAnimal = null!;
    internal LightsOff _lightsOff = null!;
    internal readonly SceneEvent _roundBegun = new();
    internal readonly SceneEvent _fellAsleep = new();

    public Animator AnimalAnimator => _animalAnimator;

    public bool IsCovered { get; set; }

    public bool IsLightOff { get; set; }

    public override void TakeComponentProperties() => _sleepAnimal._lullabyController = _lightsOff._lullabyController = this;

    public override void PlayScene()
    {
        LullabySoundsController.instance!.PlayMainSound();
        var tutorial = LullabyTutorial.instance!;
        tutorial._lullabyController = this;
        tutorial.HideGlowHint();
        tutorial.HideFinger();
        tutorial.ShowGlowHint();
        _roundBegun.Raise();
    }

    public override void ResetScene()
    {
        IsCovered = IsLightOff = false;
        SheepsPool.instance!.ResetSheeps();
        _animalAnimator.Layers[SetToSleep.BlinkingLayer].Weight = 1;
        _animalAnimator.Reset();
        _sleepAnimal.ResetAnimal();
        _lightsOff.ResetLights();
        LullabySceneEffects.instance!.ResetEffects();
    }

    public void EnableParticles()
    {
        LullabySceneEffects.instance!.GlowParticlesSwitcher(true);
        SheepsPool.instance!.ShowSheeps();
        _fellAsleep.Raise();
    }
}

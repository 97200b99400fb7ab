namespace Playhouse.Games.Boats;

/// <summary>Lets the water along the hull be heard only where there is some.</summary>
public sealed class BoatSoundOnWater : Component
{
    /// <summary>Lets the water be heard unless its parameter <see cref="noSound"/> is set.</summary>
    internal Animator boatAnimator = null!;
    internal string noSound = SilenceParameter;
    internal bool playSoundAlways;

    /// <summary>The height from which on the water isn't heard.</summary>
    internal float distanceToPlaySound;
    internal bool playSoundUnderWater;

    internal const string SilenceParameter = "NoSound";

    private BoatDrag _boat = null!;
    private bool _canPlaySound;

    protected override void OnWake() => _boat = Get<BoatDrag>()!;

    protected override void OnStart()
    {
        ListenUntilDestroyed(Island.onOpenAction, OnOpenAction);
        ListenUntilDestroyed(Island.onCloseAction, OnCloseAction);
    }

    protected override void OnFrame()
    {
        if (!_canPlaySound || playSoundAlways)
            return;
        SetNoSound((!playSoundUnderWater && _boat.isUnderWater) || Transform.Position.Y >= distanceToPlaySound);
    }

    public void EnableAudio() => Switch(true);

    public void DisableAudio() => Switch(false);

    /// <summary>An island covers the sea.</summary>
    public void OnOpenAction() => Switch(false);

    public void OnCloseAction() => Switch(true);

    private void Switch(bool isOn)
    {
        _canPlaySound = isOn;
        SetNoSound(!isOn);
    }

    private void SetNoSound(bool value)
    {
        if (noSound != "")
            boatAnimator.Set(noSound, value);
    }
}

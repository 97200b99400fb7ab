using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Celebrates a finished picture, and offers what comes next.</summary>
internal sealed class PictureFinale : Component
{
    /// <summary>Seconds from the last zone until the picture comes alive, and until it is praised.</summary>
    private const float AnimationDelay = 0.5f;
    private const float PraiseDelay = 1.6f;
    private const float BalloonsDelay = 1.8f;
    private const float ButtonsDelay = 2;

    /// <summary>Parent of the picture.</summary>
    internal SceneObject _picture = null!;
    internal PaintPots _pots = null!;
    internal PictureBalloons _balloons = null!;
    internal PictureStars _stars = null!;
    internal StudioVoice _voice = null!;

    /// <summary>The buttons, switched on while the child may go on.</summary>
    internal SceneObject _buttons = null!;
    internal SoundClip _fanfare = null!;

    public void Begin()
    {
        Delay(ComeAlive, AnimationDelay);
        Delay(_voice.Praise, PraiseDelay);
        // First the picture's face is seen.
        Delay(() => _balloons.Begin(_pots.Colors), BalloonsDelay);
        Delay(ShowButtons, ButtonsDelay);
    }

    public void End()
    {
        CancelDelays();
        _buttons.Active = false;
        _balloons.End();
        _stars.End();
        _voice.Stop();
    }

    private void ComeAlive()
    {
        Bus.GetChannel<GameplayChannel>().GetSignal<GameplayChannel.DecorAlphaSmoothChangeSignal>().Dispatch(1);
        _picture.GetBelow<LivingPicture>()!.ComeAlive();
        _fanfare.PlayOnce();
        _stars.Begin();
    }

    private void ShowButtons()
    {
        _pots.Clear();
        _buttons.Active = true;
    }
}

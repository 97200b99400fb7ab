using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>The driver's moods. One that has begun isn't cut off by a lesser one.</summary>
public sealed class HeroAnimation : SoleComponent<HeroAnimation>
{
    internal Animator? heroAnimator;
    internal SortingGroup sortingGroup = null!;
    internal HeroHeadAnimation? headAnimation;

    public bool SpeedUp { get; set; }

    public bool LookBack { get; set; }

    public bool StopExitAnim { get; set; }

    protected override void OnWake() => PublishIfFirst();

    public void PlayHello() => throw new NotImplementedException();

    public void PlayHighSpeed(bool isOn) => throw new NotImplementedException();

    public void PlayStun() => throw new NotImplementedException();

    public void PlayStopEnter() => throw new NotImplementedException();

    /// <param name="choice">0 flies up, 1 falls, a negative one is either.</param>
    public void PlayScary(int choice) => throw new NotImplementedException();

    public void PlayWait() => throw new NotImplementedException();

    /// <summary>Something was put on the car.</summary>
    public void PlayAnimOnPaste() => throw new NotImplementedException();

    public void PlayOnPaintAnim() => throw new NotImplementedException();

    /// <summary>Jumps out for the photo, into one of four poses.</summary>
    public void Final() => throw new NotImplementedException();
}

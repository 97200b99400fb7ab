/*
 * Once the delay after entry is over, asks for a pan to where the raccoon is at that moment, with
 * its depth set to 0; with no raccoon in the scene, no signal goes out.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>Pans the hall to the raccoon.</summary>
public sealed class AnimatorHeroMoveMenuPannedScrollToPositionOnEnter : DelayedOnEnter
{
    internal float _scrollDuration = 1;
    internal bool _enableScrollOnMovementComplete = true;

    protected override void Act()
    {
        if (HeroInScene.instance is { } hero)
            Signals.Get<MoveMenuPannedScrollToPositionSignal>()
                .Dispatch(hero.Transform.Position.WithZ(0), _scrollDuration, _enableScrollOnMovementComplete);
    }
}

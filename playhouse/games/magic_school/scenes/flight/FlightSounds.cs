/*
 * Ties the sounds of the flight to its events. AddTo registers the names under one group and
 * subscribes to the flight, the raccoon and the progress bar; Play then starts a sound of that
 * group, also for the clips of the obstacles. The wind is a looping source of its own, because it
 * must be stopped again.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>What is heard of the flight.</summary>
internal static class FlightSounds
{
    private const string Group = "Flight";

    public static void AddTo(SceneObject room, FlightEvents flight, HeroMovementController raccoon, ProgressBar progress)
    {
        room.AddSounds(Group, FlightRoom.Pack, "flight-start", "flight-collect", "flight-land", "flight-boing", "flight-sneeze",
            "flight-giggle", "flight-dizzy", "flight-oof", "flight-fill", "flight-away", "flight-feast", "flight-to-panel");
        var wind = room.Add(new SoundSource { Clip = Content.Sound($"{FlightRoom.Pack}/flight-wind"), Loops = true, Volume = 0.35f });
        flight.BarAnimationCompleted.Add(wind.Play);
        flight.BarAnimationCompleted.Add(() => Play("flight-start"));
        flight.CollectItem.Add(() => Play("flight-collect"));
        flight.BarFilled.Add(() => Play("flight-away"));
        // The wind has two ends: the game is completed, or the sounds of the scene are stopped.
        flight.GameCompleted.Add(wind.Stop);
        room.Add(new StopSceneSounds()).StopSceneSoundEffects.Add(wind.Stop);

        raccoon.StartMovement.Add(() => HeroVoice.Of(HeroSoundType.Flight_Fun).Sound.Play());
        raccoon.HitObstacle.Add(() => Play("flight-boing"));
        // Follows the bump by 0.1 seconds, and the dizziness by 0.3, so that the three are heard
        // one after another.
        raccoon.HitObstacle.Add(() => Play("flight-oof", delay: 0.1f));
        raccoon.HitObstacle.Add(() => Play("flight-dizzy", delay: 0.3f));
        // The score is read when the bar fills, not when this is wired: above 0 food has landed,
        // at 0 the bar is only filling.
        progress.FillProgressBar.Add(() => Play(flight.currentScore > 0 ? "flight-land" : "flight-fill"));
        progress.MoveProgressBarUpStart.Add(() => Content.Sound("swish").PlayOnce());
    }

    /// <param name="delay">In seconds.</param>
    public static void Play(string sound, float delay = 0) => new SoundItem(Group, sound).Play(delay: delay);
}

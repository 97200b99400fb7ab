/*
 * Plays the animal games to their end and compares the voice lines in the sound log with those a
 * child should hear. Each test starts the app, puts a fresh log in _log and lets PlayQuicklyUntil
 * make one move every half second until its condition holds. Move and MoveAtBedtime choose from
 * what the scene shows at that moment, and Move also reads _log, so the log must be set before any
 * play begins.
 */
using Director;
using Playhouse.Games.AnimalMixing;

namespace Playhouse.Tests.Games.AnimalMixing;

public sealed class AnimalVoiceTests : AnimalGameTests
{
    /// <summary>All but the praise on the way, which comes by chance.</summary>
    private static readonly Dictionary<string, string> _lines = new()
    {
        ["Creatures"] = "say-mix-start praise-hooray",
        ["Homes"] = "say-home-start praise-hooray",
        ["Party"] = "say-party praise-hooray",
        ["Pantry"] = "say-pantry praise-hooray",
        ["Harbor"] = "say-harbor praise-hooray",
        ["Robot"] = "say-robot-build say-robot-dress say-robot-dance praise-hooray",
        ["Bedtime"] = "say-night-start say-night-sheep number-1 number-2 number-3 number-4 number-5 say-night-end",
    };

    private static readonly string[] _praise = ["praise-well-done", "praise-great", "praise-clever"];

    private SoundLog _log = null!;

    public static MatrixTheoryData<string, string> GamesAndLanguages => new(AnimalGames.All.Select(game => game.Key), ["en", "de"]);

    [Theory]
    [MemberData(nameof(GamesAndLanguages))]
    public void A_quick_child_hears_every_line_whole_and_in_its_language(string game, string language)
    {
        Running.Start(game);
        Languages.Code = language;
        _log = LogSounds();

        PlayQuicklyUntil(() => IsCelebrating);
        Replay();
        Running.Play(3);

        Assert.True(!_log.Spoiled.Any(), $"{_log}");
        Assert.All(_log.Said, line => Assert.EndsWith($".{language}", line));
        // Cutting the last three characters drops the language, so "say-pantry.en" becomes
        // "say-pantry". The praises are then left out, and the rest must match in number and
        // order, with "say-again" from the replay at the end.
        Assert.Equal($"{_lines[game]} say-again", string.Join(' ', _log.Said.Select(line => line[..^3]).Where(l => !_praise.Contains(l))));
    }

    [Fact]
    public void The_voice_follows_a_change_of_language_between_visits_and_within_a_game()
    {
        Running.Start();
        _log = LogSounds();
        foreach (var language in (string[])["en", "de"])
        {
            Languages.Code = language;
            OpenPictureMenu(PictureMenu.All.Single(menu => menu.Scene == "LullabyMenu"));
            Running.Play(2);
            GoHome();
        }
        Assert.Equal(["say-card-lullaby.en", "say-card-lullaby.de"], _log.Said);

        EnterFromMenu("Bedtime");
        PlayQuicklyUntil(() => _log.Said.Contains("number-1.de"));
        // Switched in mid-count, once the first number was heard in German. The check below covers
        // just the last three lines, which leaves open in which language number-2 and number-3 are
        // said.
        Languages.Code = "en";
        PlayQuicklyUntil(() => IsCelebrating);
        Running.Play(1);

        Assert.Equal(["number-4.en", "number-5.en", "say-night-end.en"], _log.Said.TakeLast(3));
    }

    private static bool IsShown(string name) => Scenes.Find(name)?.ActiveInTree == true;

    /// <summary>As a child who knows the game and waits for no word.</summary>
    private void PlayQuicklyUntil(Func<bool> isDone)
    {
        PlayUntil(() => !Running.IsCovered);
        for (var moves = 0; !isDone(); moves++)
        {
            // Ends a play that no longer gets on: 200 moves with half a second after each make 100
            // seconds.
            Assert.True(moves < 200, $"The game is stuck after\n{_log}");
            if (Scenes.Find<LullabyController>() is { } bedtime)
                MoveAtBedtime(bedtime);
            else
                Move();
            Running.Play(0.5f);
        }
    }

    private void MoveAtBedtime(LullabyController bedtime)
    {
        // One step per call, in the order blanket, lamp, sheep. A sheep is tapped only at full
        // size; with none to tap, the call does nothing and the caller lets time pass.
        if (!bedtime.IsCovered)
            Running.Tap(At((-1, -3.3f)));
        else if (!bedtime.IsLightOff)
            Running.Tap(At((5, 1)));
        else if (Scenes.FindAll<SheepController>().Find(s => s.Get<Collider>()!.Enabled && s.Transform.Scale.X == 1) is { } sheep)
            Running.Tap(At(sheep.Transform.Position));
    }

    private void Move()
    {
        if (IsShown("Next"))
        {
            Running.Play(0.4f);
            Running.Tap("Next");
        }
        else if (IsShown("Apply") && _log.Said.Any(line => line.StartsWith("say-robot-dress")))
            Running.Tap("Apply");
        else if (Offered.Find(thing => thing is not DragAttachments) is { } thing)
            DragToGoal(thing);
    }
}

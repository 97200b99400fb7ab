using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;
using Playhouse.Services;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>The base of the tests that play one of the school's rooms by pointer alone.</summary>
public abstract class RoomTests : HallTests
{
    private static HintHand? ShownHand => Scenes.FindAll<HintHand>().FirstOrDefault(hand => hand.Alpha == 1);

    private protected static int CountOf(string element) => GameDataPrefs.GetElementCountByUniqueName(element);

    /// <summary>The drawings of a game's prizes that the child sees.</summary>
    private protected static IEnumerable<string> SeenPrizes(GameType game) => Scenes.FindAll<SpriteRenderer>()
        .Where(static picture => picture.Transform.WorldScale.X > 0 && ((HandTarget)picture.Transform).IsInSight)
        .Select(static picture => picture.Sprite?.Name ?? "")
        .Where(drawing => drawing.StartsWith($"{FileNames.Of($"{game}")}-", StringComparison.Ordinal))
        .Distinct();

    /// <summary>On the first visit, from the wheel through the hall.</summary>
    /// <param name="arrow">Pans the hall to the door.</param>
    private protected void EnterRoom(string arrow, string door)
    {
        Enter(GamesType.MagicSchool);
        Running.Play(16);
        Running.Press(arrow);
        PlayUntil(() => MathF.Abs(CameraX) > 11);
        Running.Release();
        Running.Play(0.5f);
        Running.Tap(door);
    }

    /// <summary>Waits for the choice, and picks a prize by its drawing.</summary>
    private protected void Pick(string prize)
    {
        PlayUntil(() => Scenes.Find<ChoiceScreen>() != null);
        Running.Play(1.5f);
        Running.Tap(prize);
    }

    /// <summary>To the hall and in again.</summary>
    private protected void ComeAgain()
    {
        var rooms = MSScenesManager.instance!;
        var room = rooms.CurrentSceneName;
        Running.ReleaseAll();
        Running.Back();
        PlayUntil(() => rooms.CurrentSceneName == SceneName.Menu && !rooms.IsLoading);
        Running.Play(1.5f);
        rooms.LoadScene(room);
        PlayUntil(() => rooms.CurrentSceneName == room && !rooms.IsLoading);
    }

    /// <summary>Taps where the hand taps, and carries where it carries.</summary>
    private protected void FollowHand(Func<bool> until)
    {
        for (var step = 0; step < 20 && !until(); step++)
        {
            PlayUntil(() => until() || ShownHand != null);
            if (ShownHand is not { } hand)
                return;
            var from = hand.Position;
            Running.Play(1.1f);
            if (Vector2.Distance(from, hand.Position) < 50)
                Running.Tap(from);
            else
                Running.Drag(from, hand.Position);
            Running.Play(1);
        }
    }
}

using Director;
using Playhouse.Gameplay;
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Tests.Games;

/// <summary>What every game gets by its line in <see cref="App.Games"/>.</summary>
public sealed class EveryGameTests : GameTests
{
    private const int Rounds = 4;

    public static TheoryData<string> AllEntryPoints => [.. EntryPoints.All.Select(entry => entry.Key)];

    public static TheoryData<GamesType> AllIslands => [.. App.Games.SelectMany(game => game.Islands).Select(island => island.Type)];

    public static TheoryData<int> AllRounds => [.. Enumerable.Range(0, Rounds)];

    [Theory]
    [MemberData(nameof(AllIslands))]
    public void A_child_gets_in_from_the_wheel_and_back_to_the_same_island_with_music_all_the_way(GamesType island)
    {
        var module = App.Games.Single(module => module.Islands.Any(game => game.Type == island));
        var game = module.Islands.Single(game => game.Type == island);
        Enter(island);
        Assert.Equal(game.Scene, Scenes.Active.Entry.Key);
        var packs = game.Packs ?? module.Packs;
        Assert.Contains(game.Pack, packs);
        Assert.All(packs, pack => Assert.True(Content.Has(pack), $"There is no pack \"{pack}\""));
        Running.Play(1);
        PlayUntil(() => SoundLog.IsTuneHeard);

        GoHome();

        Running.WaitForWheel();
        PlayUntil(() => SoundLog.IsTuneHeard);
        Running.Tap((960, 500));
        PlayUntil(() => Running.IsIn(game.Scene));
        AssertNothingFailed();
    }

    [Theory]
    [MemberData(nameof(AllEntryPoints))]
    public void Leaving_at_once_or_in_a_storm_leaves_nothing_and_the_last_visit_is_as_the_first(string key) =>
        AssertLeavesNothing(key,
            () => { },
            () => Running.BeginStorm(60, seed: 1),
            () =>
            {
                Running.Play(3);
                Running.BeginStorm(200, seed: 2);
            });

    /// <summary>Each round has every fourth scene, in an order of its own.</summary>
    [Theory]
    [MemberData(nameof(AllRounds))]
    public void No_game_finds_anything_of_the_one_before(int round)
    {
        var chance = new Random(round);
        string[] keys = [.. EntryPoints.All.Select(entry => entry.Key).Where((_, i) => i % Rounds == round)];
        chance.Shuffle(keys);
        AssertLeavesNothingToTheNext(keys, chance);
    }

    [Theory]
    [MemberData(nameof(AllEntryPoints))]
    public void What_has_a_touch_reaction_feels_a_touch_where_it_is_seen(string key)
    {
        Open(key);
        Running.Play(3);

        var numb = Scenes.FindAll<TouchReaction>().Where(thing => thing.Get<Collider>() is { IsRunning: true } skin
            && !thing.SceneObject.GetAllBelow<Renderer>().Exists(picture => skin.Contains(picture.WorldBounds.Center)));

        Assert.Empty(numb.Select(thing => thing.SceneObject.Name));
    }

    [Theory]
    [MemberData(nameof(AllEntryPoints))]
    public void No_two_buttons_look_alike(string key)
    {
        Open(key);
        Running.Play(3);

        // Each of several rows has its arrows.
        var buttons = Scenes.FindAll<UiControl>().Select(static control => control.SceneObject)
            .Where(static button => !button.Name.StartsWith("Arrow", StringComparison.Ordinal));
        Assert.Distinct(buttons.Select(Look.Of).Where(static look => look != ""));
    }

    [Theory]
    [MemberData(nameof(AllEntryPoints))]
    public void Nothing_that_answers_a_touch_wanders_into_the_corner(string key)
    {
        Open(key);
        // A cloud takes minutes to come round.
        Clock.Scale = 6;

        Watch(seconds: 30, AssertCornerIsFree);
    }

    [Theory]
    [MemberData(nameof(AllEntryPoints))]
    public void Opened_alone_it_needs_only_its_games_packs_and_makes_no_garbage(string key)
    {
        Open(key);
        Running.Play(3);
        PlayUntil(() => SoundLog.IsTuneHeard);

        AssertNoSteadyGarbage(seconds: 12);

        Assert.Equal(key, EntryPoints.Current);
        Running.Storm(200, until: () => GlobalSceneManager.IsChangingScenes);
        Assert.Empty(Census.Packs.Except(["shared", "loading", "menu", .. GameOf(key).Packs]));
        AssertNothingFailed();
    }
}

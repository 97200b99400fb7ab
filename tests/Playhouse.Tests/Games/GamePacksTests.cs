using Director;
using Playhouse.Games.Dressing;
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Tests.Games;

/// <summary>A publisher may leave out all other games.</summary>
public sealed class GamePacksTests : GameTests
{
    /// <summary>The packs that come with every copy.</summary>
    private static readonly string[] _always = ["shared", "menu", "loading", "transition", "fair", "nook", "valley", "stickers"];

    /// <summary>Islands with one label open the same scenes.</summary>
    public static TheoryData<GamesType> Islands =>
        [.. App.Games.SelectMany(game => game.Islands).DistinctBy(island => island.Pack).Select(island => island.Type)];

    [Theory]
    [MemberData(nameof(Islands))]
    public void All_scenes_of_an_island_open_with_its_own_packs_alone(GamesType type)
    {
        var game = App.Games.Single(game => game.Islands.Any(island => island.Type == type));
        var island = game.Islands.Single(island => island.Type == type);
        var packs = island.Packs ?? game.Packs;
        using var shipped = new LinkedPacks(pack => _always.Contains(pack) || packs.Contains(pack));

        Running.Start(packs: shipped.Folder);
        var used = new HashSet<string>();
        foreach (var entry in game.EntryPoints.Where(entry => IsBehind(type, entry)))
        {
            Running.JumpTo(entry.Key);
            Running.Play(2);
            Running.Storm(100);
            used.UnionWith(Census.Packs);
        }

        AssertNothingFailed();
        Assert.Equal(packs.Except(_always).Order(), used.Except(_always).Order());
    }

    /// <summary>The magic school and the dressing game share a module.</summary>
    private static bool IsBehind(GamesType island, EntryPoint entry) =>
        DressingGame.Scenes.Any(scene => scene.Key == entry.Scene) == (island == GamesType.DressingGame);
}

/*
 * Loads a scene of four bending plants from the trials pack and follows their animator states from
 * breeze to bend and back. The plants are children of Bed, so moving Bed moves them together.
 */
using Director.Trials;

namespace Playhouse.Tests.Core;

public sealed class SceneryTests : IDisposable
{
    private readonly TestHost _host = new(new HostOptions { WaitForContent = true, ExtraPacks = TrialScenes.Packs });

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Plants_sway_in_the_breeze_and_bend_while_they_are_moved()
    {
        Scenes.Register<Garden>("Garden");
        Scenes.Load("Garden");
        _host.Frame();
        AssertAllAre("breeze");
        // Five steps of 0.3 move the bed by 1.5 in small portions, as a drag would.
        for (var i = 0; i < 5; i++)
        {
            Scenes.Find("Bed")!.Transform.Position += (0.3f, 0, 0);
            _host.Frame();
        }
        AssertAllAre("bend");
        _host.Play(2);
        AssertAllAre("breeze");
        // An empty log also rules out warnings, such as one about content that is absent.
        Assert.Empty(_host.Entries);
    }

    /// <summary>
    /// Comparing with 4 fails both when a plant is in another state and when one was not built.
    /// </summary>
    private static void AssertAllAre(string state) => Assert.Equal(4, Scenes.FindAll<Animator>().Count(plant => plant.IsIn(state)));

    private sealed class Garden : SceneDefinition
    {
        protected override string Pack => "trials";

        protected override void Build(SceneObject root) =>
            root.Add("Bed", [.. new[] { "sunflower", "tulip", "bluebell", "lantern" }.Select(name => Scenery.Bending(name))]);
    }
}

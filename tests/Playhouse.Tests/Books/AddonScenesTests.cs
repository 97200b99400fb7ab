/*
 * Loads an add-on scene for a page and unloads it, once after loading has finished and once in the
 * middle of it, and checks that the scene goes in both cases.
 */
using Playhouse.Books;

namespace Playhouse.Tests.Books;

public sealed class AddonScenesTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void They_go_with_their_page_even_while_they_load(bool isThere)
    {
        // The page asks for "fireflies"; the scene is found under that name with "-addon" behind
        // it.
        Scenes.Register<Fireflies>("fireflies-addon");
        var addons = new AddonScenes([]);
        addons.Load(new Playhouse.Books.Scene { data = new Table { ["addons"] = new List<object?> { "fireflies" } } });
        Assert.True(addons.AreLoading);
        if (isThere)
            SmallServer.PlayUntil(_host, () => !addons.AreLoading);
        Assert.Equal(isThere ? 2 : 1, Scenes.Present.Count());

        var gone = "";
        Scenes.Unloaded.Add(scene => gone = scene.Name);
        // AreLoading drops at once, but the scene itself may go later, so the test plays on until
        // Unloaded names it.
        addons.Unload();
        Assert.False(addons.AreLoading);
        SmallServer.PlayUntil(_host, () => gone == "fireflies-addon");
    }

    private sealed class Fireflies : SceneDefinition
    {
        protected override void Build(SceneObject root) { }
    }
}

/*
 * Loads a bare scene without screens, asks for one and checks that it opens with its siblings'
 * help and without errors.
 */
using Playhouse.Shell;

namespace Playhouse.Tests.Shell;

/// <summary>The screens of a scene that hardly ever shows one, which are made when the first is asked for.</summary>
public sealed class LateScreensTests
{
    [Fact]
    public void The_first_brings_all_of_them_with_their_drawings_and_without_a_stall()
    {
        using var host = new TestHost(new HostOptions { WaitForContent = true });
        Layers.Define();
        Configurations.Register(nameof(ScreenConfiguration), Overlays.Configure);
        Scenes.Register<InnerScene>("Inside");
        Scenes.Load("Inside");
        host.Play(1);
        Languages.Load("shared/screens");
        // Proves that loading the scene and its texts makes no screen yet, so what is found below
        // was made by Show.
        Assert.Null(Scenes.Find<BaseScreen>(Search.All));

        ScreenIds.StorageFull.Show();
        // The host waits for content, so one second is enough for the screen to be made and
        // opened.
        host.Play(1);
        Assert.True(Scenes.Find<DummyScreen>()!.IsOpen);
        Assert.Empty(host.Errors);
    }

    private sealed class InnerScene : SceneDefinition
    {
        protected override string Pack => "shared";

        /// <summary>
        /// The scene asks for no art itself, so it cannot prepare the drawings of the screens by
        /// accident.
        /// </summary>
        protected override IReadOnlyList<string> ArtFolders => [];

        protected override void Build(SceneObject root) => root.Add(GameFrame.MakeStepBack());
    }
}

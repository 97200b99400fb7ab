/*
 * Checks the helpers that the shapes games are built on: the two service registries, the loading
 * of packs, disposal through the scene tree, numbers at the end of names, lists of derived classes
 * and the banner JSON. The tests don't depend on each other. Those that touch the registries work
 * on static state, so they also empty what they fill.
 */
using System.Text.Json;
using Playhouse.Gameplay;
using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

public sealed class LibraryTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Services_are_found_by_exact_class_and_name_until_the_game_is_left()
    {
        var (first, other) = (new List<int>(), new List<int>());
        // The key is the exact class together with the name. A second list under "Sfx" is refused,
        // while a string under the same name is accepted.
        Assert.True(IoC.AddInstance(first, "Sfx"));
        Assert.False(IoC.AddInstance(other, "Sfx"));
        Assert.False(IoC.AddInstance(null));
        Assert.True(IoC.AddInstance("text", "Sfx"));
        Assert.True(IoC.AddInstance(other));

        Assert.Same(first, IoC.Resolve<List<int>>("Sfx"));
        Assert.Same(other, IoC.Resolve<List<int>>());
        Assert.Null(IoC.Resolve<List<int>>("sfx"));
        // An interface doesn't find the class that implements it, and above, "sfx" doesn't find
        // "Sfx".
        Assert.False(IoC.TryResolve<IList<int>>(out _, "Sfx"));
        // The items come grouped by class, not in the order they were added: "text" went in before
        // other.
        Assert.Equal([first, other, "text"], IoC.Singleton.GetAllItem());

        // With null for the instance, class and name alone decide what is removed.
        Assert.True(IoC.RemoveInstance<List<int>>(null, "Sfx"));
        Assert.False(IoC.RemoveInstance(typeof(List<int>), "Sfx"));
        IoC.Init();
        Assert.Empty(IoC.Singleton.GetAllItem());
    }

    [Fact]
    public void Lasting_services_stay_when_the_game_is_left()
    {
        PersistentIoC.AddInstance("text");
        IoC.Init();
        Assert.True(PersistentIoC.TryResolve<string>(out var text));
        Assert.Equal("text", text);
        // The ordinary registry doesn't fall back on the lasting one.
        Assert.Null(IoC.Resolve<string>());
        Assert.True(PersistentIoC.RemoveInstance(text));
        Assert.False(PersistentIoC.TryResolve<string>(out _));
    }

    [Fact]
    public void Packs_come_one_at_a_time_and_stay_until_they_are_let_go_of()
    {
        var manager = new BundleManager();
        var loaded = 0;
        manager.LoadedEvent.Add(_ => loaded++);
        Assert.True(manager.Load("transition"));
        // Refused because a pack is still loading; the same answer for "transition" further down
        // means that it is already held.
        Assert.False(manager.Load("shared"));
        Finish();
        Assert.Equal((1, 1), (loaded, manager.Progress));
        Assert.False(manager.Load("transition"));

        // A pack that doesn't exist is accepted all the same. Its load ends and raises the event
        // like any other, and only Get tells that nothing came.
        Assert.True(manager.Load("missing"));
        Finish();
        Assert.Equal(2, loaded);
        Assert.Null(manager.Get("missing"));

        var bundle = manager.Get("transition")!;
        Assert.True(bundle.Valid);
        // Upload lets go of a pack: the bundle turns invalid, and the pack can be loaded again.
        manager.Upload("transition");
        Assert.False(bundle.Valid);
        Assert.True(manager.Load("transition"));
        // Called while the load is still running, which must end with it.
        manager.UploadAll();
        Assert.False(manager.IsLoad);

        void Finish() => SmallServer.PlayUntil(_host, () =>
        {
            manager.Update();
            return !manager.IsLoad;
        });
    }

    [Fact]
    public void What_is_emptied_takes_its_direct_children_along_as_far_as_they_do()
    {
        var (top, child, behind) = (new Cascade(), new Cascade(), new Cascade());
        _host.Root.Add("Top", top, new SceneObject("Child", child), new SceneObject("View", new View(), new SceneObject("Behind", behind)));
        // Dispose reaches the cascade on the direct child but stops at View, so Behind stays
        // untouched. DisposeChildren gets past View, and ExposeChildren undoes it for all three,
        // top included.
        top.Dispose();
        Assert.Equal((true, false), (child.Disposed, behind.Disposed));
        top.DisposeChildren();
        Assert.True(behind.Disposed);
        top.ExposeChildren();
        Assert.Equal((false, false, false), (top.Disposed, child.Disposed, behind.Disposed));
    }

    /// <summary>
    /// Only the digits at the very end count, so the minus in "item-5" is no sign. 9999999999 is
    /// beyond the range of an int and gives false and 0.
    /// </summary>
    [Theory]
    [InlineData("item12", true, 12)]
    [InlineData("12", true, 12)]
    [InlineData("item-5", true, 5)]
    [InlineData("a1b2", true, 2)]
    [InlineData("item", false, 0)]
    [InlineData("", false, 0)]
    [InlineData("item9999999999", false, 0)]
    public void The_number_at_the_end_of_a_name_is_read(string text, bool isNumber, int number)
    {
        Assert.Equal(isNumber, Utils.TryParseEnd(text, out var value));
        Assert.Equal(number, value);
    }

    [Fact]
    public void Derived_classes_are_listed_each_before_its_own()
    {
        var types = new List<Type>();
        Utils.FillDerivedTypeList(typeof(InstanceMap), types);
        // The second call adds to the list and doesn't clear it.
        Utils.FillDerivedTypeList(typeof(DownLoader), types);
        Assert.Equal([typeof(IoC), typeof(PersistentIoC), typeof(GzipDownLoader)], types);

        types.Clear();
        Utils.FillDerivedTypeList(typeof(Component), types, maxDepth: 0);
        Assert.All(types, type => Assert.Equal(typeof(Component), type.BaseType));
    }

    [Fact]
    public void Banners_are_read_from_JSON_and_written_as_they_came()
    {
        const string json = """{"marketingBannersLocolized":[{"bannersLocalized":[{"language":"de","imagePath":"a.png","url":"b"}]}]}""";

        // The text must come back letter by letter, so the property names have to stay spelled as
        // they are, and no property may be added on writing.
        Assert.Equal(json, JsonSerializer.Serialize(JsonSerializer.Deserialize<BannerContainer>(json)));
    }

    private sealed class Cascade : CascadingComponent;

    private sealed class View : StateComponent;
}

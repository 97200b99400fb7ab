/*
 * Tests two kinds of single instance, reached through a static Instance that finds one in the
 * scene or makes one. A SceneSingleton outlives its scene wherever it came from, while a plain
 * Singleton lasts only if it was made on demand. The tests switch scenes with Open and compare
 * instances before and after, and Post notes its life steps so that a second waking would show.
 */
namespace Playhouse.Tests.Core;

public sealed class SingletonTests : IDisposable
{
    private readonly TestHost _host = new();

    public SingletonTests()
    {
        Scenes.Register<AskingScene>("Asking");
        Scenes.Register<EmptyScene>("Empty");
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void One_that_no_scene_has_is_made_and_stays()
    {
        var post = Post.Instance!;
        Assert.Equal("__Post (Singleton)", post.SceneObject.Name);
        Open("Empty");
        Assert.Same(post, Post.Instance);
        Assert.Equal(["awake", "start"], post.Steps);
    }

    [Fact]
    public void One_that_was_found_before_it_woke_stays_too()
    {
        // In this scene another component asks for the Post before it has woken, and being found
        // that early must not cost it its permanence.
        Open("Asking");
        var post = Post.Instance;
        Open("Empty");
        Assert.NotNull(post);
        Assert.Same(post, Post.Instance);
    }

    [Fact]
    public void A_second_one_goes_without_a_sound_and_leaves_its_object()
    {
        var first = Post.Instance;
        var second = new Post();
        var place = _host.Root.Add("Second", second);
        _host.Frame();
        Assert.Same(first, Post.Instance);
        // The second one never gets as far as its own waking code, and only the component goes,
        // not the object that carries it.
        Assert.Empty(second.Steps);
        Assert.True(second.IsGone);
        Assert.False(place.IsGone);
    }

    [Fact]
    public void Once_destroyed_none_is_made_again()
    {
        var post = Post.Instance!;
        post.SceneObject.DestroyNow();
        // After its destruction, asking again gives null instead of a new instance, so callers
        // have to expect null.
        Assert.Null(Post.Instance);
        Assert.True(Post.IsDestroyed);
        Assert.Contains("destroy", post.Steps);
    }

    [Fact]
    public void One_that_is_first_asked_for_as_a_scene_goes_lives_on()
    {
        Open("Empty");
        // This component asks while its scene is being taken down. The Post made at that moment
        // must not go with the scene.
        _host.Root.Add(new AsksWhileLeaving());
        Open("Empty");
        Assert.Equal(["awake", "start"], Post.Instance!.Steps);
    }

    [Fact]
    public void One_of_an_abstract_kind_is_what_a_scene_brings()
    {
        // An abstract type cannot be made on demand, so there is none until a scene brings a
        // subclass.
        Assert.Null(Rating.Instance);
        var stars = _host.Root.Add(new StarRating());
        Assert.Same(stars, Rating.Instance);
    }

    [Fact]
    public void A_plain_one_of_a_scene_goes_with_it_and_the_next_is_made_to_stay()
    {
        var seen = _host.Root.Add(new Tray());
        Assert.Same(seen, Tray.Instance);
        // The tray found in the scene goes here, so the next request makes a new one, and that one
        // survives the second change.
        Open("Empty");
        var made = Tray.Instance;
        Assert.Equal($"{typeof(Tray).FullName} (Singleton)", made.SceneObject.Name);
        Open("Empty");
        Assert.Same(made, Tray.Instance);
    }

    private void Open(string scene)
    {
        Scenes.Load(scene);
        _host.Frame();
    }

    private sealed class Post : SceneSingleton<Post>
    {
        public List<string> Steps { get; } = [];

        protected override void OnAwakened() => Steps.Add("awake");
        protected override void OnStarted() => Steps.Add("start");
        protected override void OnDestroyed() => Steps.Add("destroy");
    }

    private sealed class AsksWhileWaking : Component
    {
        protected override void OnWake() => _ = Post.Instance;
    }

    private sealed class AsksWhileLeaving : Component
    {
        protected override void OnDisable() => _ = Post.Instance;
    }

    private abstract class Rating : SceneSingleton<Rating>;

    private sealed class StarRating : Rating;

    private sealed class Tray : Singleton<Tray>;

    private sealed class AskingScene : EmptyScene
    {
        protected override void Build(SceneObject root)
        {
            // The asker comes before the Post, so that its OnWake runs first; the other order
            // would not test the early request.
            root.Add("Early", new AsksWhileWaking());
            root.Add("Office", new Post());
        }
    }
}

using Playhouse.Games.Planes;
using static Playhouse.Games.Planes.SpawnController;

namespace Playhouse.Tests.Games.Planes;

/// <summary>
/// A workshop far from the middle of the world, with two parts of each category. Each part carries the next one 1 above its foot.
/// </summary>
public sealed class RocketTests : IDisposable
{
    private static readonly Vector2 _site = (1000, 14);
    private static readonly Vector2 _pad = (-2, -3);

    private readonly TestHost _host = new();
    private readonly RocketConstructorBehaviour _game = new();
    private readonly SpawnController _spawn = new();
    private readonly MainRocket _rocket = new();
    private readonly SceneObject _parts;

    public RocketTests()
    {
        var site = new SceneObject("Site", _game, _spawn);
        _game.body = site.Add("Body");
        _rocket._game = _spawn._game = _game;
        _rocket._spawn = _spawn;
        _spawn.mainRocket = site.Add("Rocket", _rocket);
        _rocket.jetPosition = _spawn.mainRocket.Add("Engine place", at: _pad).Transform;
        _spawn.positions = [site.Add("Place", at: (5, 2)).Transform, site.Add("Place", at: (5, -2)).Transform];
        _parts = site.Add("Parts");
        _spawn.jets = MakeTwo(PartType.Jet, (0, 1));
        _spawn.bases = MakeTwo(PartType.Base, (0, 1), (-1, 0.5f), (1, 0.5f));
        _spawn.wings = MakeTwo(PartType.Wing);
        _spawn.antenns = MakeTwo(PartType.Antenna);
        _host.Root.Add(site, at: _site);
        _host.Play(0.5f);
        _game.Init();
        _host.Play(0.5f);
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void It_grows_from_the_bottom_up_and_only_its_top_comes_off()
    {
        Assert.Equal(["Jet 0", "Jet 1"], Loose());
        Build("Jet 1");
        Assert.Equal(["Base 0", "Base 1", "Jet 1"], Loose());
        Build("Base 0");
        Assert.Equal(["Base 0", "Wing 0", "Wing 1"], Loose());
        Build("Wing 0");
        Assert.Equal(["Antenna 0", "Antenna 1", "Wing 0", "Wing 0(copy)"], Loose());
        Build("Antenna 1");
        Assert.Equal(["Antenna 1"], Loose());
        Assert.True(_rocket.IsComplete);
        Assert.Equal([(0, 0), (0, 1), (-1, 1.5f), (1, 1.5f), (0, 2)], PlacesInRocket());
    }

    [Theory]
    [InlineData("Wing 0")]
    [InlineData("Wing 0(copy)")]
    public void Either_wing_takes_both_off(string dragged)
    {
        Build("Jet 0", "Base 0", "Wing 0", dragged);
        Assert.Equal(["Base 0", "Wing 0", "Wing 1"], Loose());
        Assert.Equal((5, 2), PlaceOf(Part("Wing 0")));
        Build("Base 0", "Jet 0", "Jet 1");
        Assert.Equal([(0, 0)], PlacesInRocket());
    }

    [Fact]
    public void While_a_part_is_held_or_flies_no_other_can_be_taken()
    {
        var part = Part("Jet 0");
        part.DragStart();
        Assert.Empty(Loose());
        part.DragEnd();
        _host.Play(0.2f);
        Assert.Empty(Loose());
        _host.Play(1);
        Assert.Equal(["Base 0", "Base 1", "Jet 0"], Loose());
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0.1f, 0.5f)]
    [InlineData(0.3f, 0.1f)]
    [InlineData(1, 0)]
    public void Left_at_any_moment_it_begins_again(float seconds, float away)
    {
        foreach (var last in (string[])["Jet 0", "Base 0", "Wing 0", "Antenna 0"])
        {
            foreach (var before in (string[])["Jet 0", "Base 0", "Wing 0", "Antenna 0"])
            {
                if (before == last)
                    break;
                Build(before);
            }
            Part(last).DragStart();
            Part(last).DragEnd();
            _host.Play(seconds);
            _game.Init();
            _host.Play(away);
            _game.Init();
            _host.Play(0.5f);
            Assert.Equal(["Jet 0", "Jet 1"], Loose());
            Assert.Empty(PlacesInRocket());
        }
        Build("Jet 1", "Base 1", "Wing 1", "Antenna 1");
        Assert.Equal([(0, 0), (0, 1), (-1, 1.5f), (1, 1.5f), (0, 2)], PlacesInRocket());
    }

    private RocketParts Part(string name) => AllParts().Single(part => part.SceneObject.Name == name);

    private void Build(params string[] names)
    {
        foreach (var name in names)
        {
            Part(name).DragStart();
            Part(name).DragEnd();
            _host.Play(1);
        }
    }

    private IEnumerable<RocketParts> AllParts() => _parts.Parent!.GetAllBelow<RocketParts>(Search.All);

    private IEnumerable<string> Loose() =>
        AllParts().Where(static part => part.IsLoose).Select(static part => part.SceneObject.Name).Order();

    private IEnumerable<Vector2> PlacesInRocket() =>
        _spawn.mainRocket.GetAllBelow<RocketParts>().Select(part => PlaceOf(part) - _pad);

    private static Vector2 PlaceOf(RocketParts part) => (Vector2)part.Transform.Position - _site;

    private SceneObject[] MakeTwo(PartType type, params Vector2[] carries)
    {
        return [Make(0), Make(1)];

        SceneObject Make(int number)
        {
            var picture = new SceneObject("Picture");
            var part = new RocketParts
            {
                _game = _game,
                _spawn = _spawn,
                _rocket = _rocket,
                partType = type,
                _picture = picture.Transform,
                _group = new(),
            };
            var thing = _parts.Add($"{type} {number}", part._group, part, picture);
            part.targetTransforms = [.. carries.Select(place => thing.Add("Carries", at: place).Transform)];
            part._dragGesture = PartGrip.AddTo(thing);
            return thing;
        }
    }
}

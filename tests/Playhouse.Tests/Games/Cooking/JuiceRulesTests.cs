using Playhouse.Core;
using Playhouse.Gameplay;
using Playhouse.Games.Cooking;
using ColorData = Playhouse.Games.Cooking.ColorData;

namespace Playhouse.Tests.Games.Cooking;

public sealed class JuiceRulesTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_blender_takes_what_belongs_into_it_until_it_is_full()
    {
        var counter = new CounterCheckerData { _maxValue = 2 };
        var modifier = _host.Root.Add(new CounterCheckerDataModifier { _counterCheckerData = counter });
        var purpose = new BlenderTaskPurpose { _correctlyData = new IdentifiersData(1, 2), _counterCheckerData = counter };
        var full = 0;
        modifier._counted.Add(() => full++);

        Assert.True(purpose.Passed(Fruit(2)));
        Assert.False(purpose.Passed(Fruit(3)));
        modifier.AddNumber(1);
        modifier.AddNumber(1);
        Assert.Equal((1, false), (full, purpose.Passed(Fruit(1))));
        modifier.ResetCounter();
        Assert.True(purpose.Passed(Fruit(1)));
    }

    [Fact]
    public void The_button_waits_for_all_that_is_in_flight()
    {
        var filter = _host.Root.Add(new IngredientJumpingFilter());
        var jumping = Bus.GetChannel<BarChannel>().GetSignal<BarChannel.IngredientJumpingToBlender>();
        List<bool> permitted = [];
        foreach (var change in (int[])[1, 1, -1, -1, -1, 1, -1])
        {
            jumping.Dispatch(change);
            permitted.Add(filter.IsPermitted());
        }
        Assert.Equal([false, false, false, true, true, false, true], permitted);
    }

    [Fact]
    public void Juice_has_a_color_for_each_ingredient_in_the_order_in_which_they_went_in()
    {
        var jug = _host.Root.Add(new BarContainerVisualization());
        ColorData? juice = null;
        jug._paintObjects.Add(made => juice = made);
        jug.SetData(Taste.Colors(Taste.Fruits));
        foreach (var taste in (CafeId[])[CafeId.Banana, CafeId.Strawberry, CafeId.Banana, CafeId.Chilli])
            jug.CollectIdentifier(Fruit((int)taste));
        jug.DispatchJuiceFill();

        var (banana, strawberry) = (Taste.Of(CafeId.Banana).Color, Taste.Of(CafeId.Strawberry).Color);
        Assert.Equal([banana, strawberry, banana, new Color(1, 0, 1)], juice!.Colors);
        jug.ResetVisualization();
        jug.DispatchJuiceFill();
        Assert.Empty(juice!.Colors);
    }

    [Fact]
    public void A_glass_fills_with_equal_bands_and_can_be_emptied_on_the_way()
    {
        var glass = _host.Root.Add("Glass").Add(new GlassFill());
        var layers = new Layers(glass);
        glass._spawnerBehaviour = layers;
        var filled = 0;
        glass._colorSetted.Add(glass.Fill);
        glass._glassFilled.Add(() => filled++);

        glass.SetValue([Color.White, Color.Black]);
        _host.Play(2.1f);
        Assert.Equal((1, -1.5f, 1), (filled, layers.All[0].Transform.LocalPosition.Y, layers.All[1].Transform.LocalPosition.Y));
        Assert.Equal((1, 0), (layers.All[0].Order, layers.All[1].Order));

        glass.ResetToDefault();
        glass.SetValue([Color.White, Color.Black, Color.White, Color.Black]);
        _host.Play(1);
        glass.ResetToDefault();
        _host.Play(2);
        Assert.Equal((1, 4), (filled, layers.All.Count));
        Assert.All(layers.All, layer => Assert.Equal(-4, layer.Transform.LocalPosition.Y));
    }

    [Fact]
    public void The_nearest_captured_item_gets_its_event()
    {
        var bar = _host.Root.Add("Bar", new Around());
        var dispatcher = bar.Add(new BarItemsCapturedColliderDispatcher { _rayCastTrigger = bar.Get<Around>()! });
        List<string> told = [];
        var data = new EventColliderData { _identifiersData = 1 };
        data._collider2DEvent.Add(collider => told.Add(collider.SceneObject.Name));
        dispatcher._eventCollidersData = [data];
        dispatcher._defaultEvent.Add(() => told.Add("none"));

        dispatcher.DispatchEventByCollider();
        foreach (var (name, x, id) in ((string, float, int)[])[("far", 2, 1), ("stranger", 0.5f, 7), ("near", 1, 1), ("as near", -1, 1)])
        {
            var item = _host.Root.Add(name, at: (x, 0), new ObjectIdentifier { _identifiersData = id });
            bar.Get<Around>()!.Found.Add(item.Add(new BoxCollider()));
        }
        dispatcher.DispatchEventByCollider();
        Assert.Equal(["none", "near"], told);
    }

    private static VisualIdentifier Fruit(int id) => new(0, [id]);

    private sealed class Around : Component, IRayCastTrigger
    {
        public List<Collider> Found { get; } = [];

        public List<Collider> RayCastDetect(Transform origin) => Found;
    }

    private sealed class Layers(GlassFill glass) : ISpawnerBehaviour<SceneObject>
    {
        public List<SpriteRenderer> All { get; } = [];

        public void Spawn(int count)
        {
            for (var i = 0; i < count; i++)
                OnSpawnedObject(glass.SceneObject.Add("Layer", at: (0, -4), new SpriteRenderer { Order = 1 }));
        }

        public void OnSpawnedObject(SceneObject spawnedObject)
        {
            All.Add(spawnedObject.Get<SpriteRenderer>()!);
            glass.AddSprites(spawnedObject);
        }

        public void DestroySpawnedObject(SceneObject spawnedObject) { }

        public void Dispose() { }
    }
}

using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Builds the hills that go by without end behind the row of pictures, slower than it.</summary>
internal static class StripHills
{
    /// <summary>Units from the middle of one hill to that of the next. They overlap.</summary>
    private const float Distance = 6;

    /// <summary>How far the hills move, as a share of the row's way.</summary>
    private const float Speed = 0.4f;

    private const float Ground = -5.4f;

    /// <param name="started">Raised when the row is where it was left.</param>
    public static void AddTo(SceneObject strip, ScrollView row, SceneEvent started)
    {
        var hills = new SceneObject("Hills", new SortingGroup { Order = SortingOrders.Backdrop + 1 });
        foreach (var (i, wake) in HillAnimations.OfHills.Index())
            wake(hills.Add(Content.Figure($"strip-hill-{i + 1}"), at: (0, Ground)).Get<Figure>()!);
        hills.Add(new ScrollableItem { _content = hills.Transform, _children = [.. hills.Transform.Children], itemSpacing = Distance });
        strip.Add("Grass", at: (0, Ground), new SpriteRenderer { Sprite = Content.Art("strip-grass"), Order = SortingOrders.Backdrop + 2 });

        var land = strip.Add("Land", new LayoutRect()).Rect;
        var endless = strip.Add(new InfiniteScroll { outOfBoundsThreshold = Distance * 1.5f });
        var customizer = strip.Add(new ScrollCustomizer { _content = land, _infiniteScroll = endless });
        var transmitter = strip.Add(new ScrollContentVector2Transmitter());
        transmitter._setVector2.Add(endless.OnViewScroll);

        // It lies over them.
        row.SceneObject.Add(new TouchForwarder());
        row.Moved.Add(Pass);
        started.Add(() =>
        {
            customizer.Customize(hills);
            // Each call brings one round, and the row may begin far to the right.
            foreach (var _ in HillAnimations.OfHills)
                Pass(row.Share);
        });

        void Pass(Vector2 share)
        {
            land.Position = land.Position.WithX((row.Content!.Position.X - Distance) * Speed);
            transmitter.SetOnlyX(share.X);
        }
    }
}

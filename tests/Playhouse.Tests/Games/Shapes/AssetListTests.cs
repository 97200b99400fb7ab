using Playhouse.Gameplay;
using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

public sealed class AssetListTests
{
    [Fact]
    public void A_table_finds_its_items_in_whatever_order_they_were_written()
    {
        var speeds = new ShapeSpeeds { _items = [new() { Id = 30 }, new() { Id = 10 }, new() { Id = 20 }] };

        Assert.Equal([10, 20, 30], speeds.Select(speed => speed.Id));
        Assert.Equal(20, speeds.Get(20)!.Id);
        Assert.Null(speeds.Get(15));
        Assert.Equal(~1, speeds.FindId(15));
        Assert.True(speeds.ContainsId(30));
    }

    [Fact]
    public void Items_belong_to_their_table_unless_they_had_a_parent()
    {
        using var host = new TestHost();
        var stranger = new object();
        Configurations.Register("Drawer", () => new Drawer { _items = [new(), new() { Parent = stranger }] });
        var registered = Configurations.Get<Drawer>("Drawer")!;
        var made = new Drawer { _items = [new()] };

        Assert.Equal([registered, stranger], registered.Select(sock => sock.Parent));
        Assert.Same(made, made[0]!.Parent);
    }

    [Fact]
    public void A_list_is_only_read()
    {
        var forms = new ExtraGameForms { _items = ["star", "moon"] };

        Assert.Equal("moon", forms[1]);
        Assert.Null(forms[2]);
        Assert.Null(forms[-1]);
        Assert.Throws<NotImplementedException>(() => ((IList<string>)forms).Add("heart"));
    }

    private sealed class Drawer : AssetList<Sock>;

    private sealed class Sock : IChild
    {
        public object? Parent { get; set; }
    }
}

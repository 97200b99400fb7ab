using Playhouse.Gameplay;
using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

public sealed class EntityTests
{
    [Fact]
    public void A_list_owns_its_items_until_they_are_removed()
    {
        var list = new EntityList<Item>("Row");
        Item first = new(1), second = new(2);
        Assert.True(list.Add(second) && list.Insert(0, first));
        Assert.False(list.Add(new Step()));
        Assert.Equal("Row (2)", list.ToString());
        Assert.Same(list, first.Parent);

        Assert.True(list.Remove(first));
        Assert.False(list.Remove(first));
        Assert.True(list.RemoveAt(0));
        Assert.Equal((null, false), (first.Parent, first.IsDisposed));
        Assert.Equal((null, true), (second.Parent, second.IsDisposed));
        Assert.Empty(list);
    }

    [Fact]
    public void An_item_of_another_parent_comes_in_but_keeps_it()
    {
        var parent = new EntityList<Item>("Parent");
        var item = new Item(1);
        parent.Add(item);
        var list = new EntityList<Item>("Row");

        Assert.False(list.Add(item));
        Assert.True(list.Contains(item));
        Assert.Same(parent, item.Parent);
    }

    [Fact]
    public void A_dictionary_has_each_id_once()
    {
        var items = new EntityDictionary<int, Item>();
        var first = new Item(1);
        Assert.True(items.Add(first));
        Assert.Throws<ArgumentException>(() => items.Add(new Item(1)));
        Assert.Same(first, items[1]);
        Assert.Null(items[2]);

        Assert.False(items.RemoveKey(2));
        Assert.True(items.RemoveKey(1));
        Assert.True(first.IsDisposed);
        Assert.Equal("dictionary (0)", items.ToString());
    }

    [Fact]
    public void A_copied_container_has_children_of_its_own()
    {
        var source = new Shelf { new Item(1), new Item(2) };
        var old = new Item(7);
        var copy = new Shelf { old };

        Assert.Same(copy, copy.Copy(source));
        Assert.Equal([1, 2], copy.Select(item => item.Id));
        Assert.True(old.IsDisposed);
        Assert.Equal(2, source.Count);
        Assert.DoesNotContain(copy[0], source);
    }

    [Fact]
    public void Attributes_without_a_place_go_to_an_entity_that_keeps_them()
    {
        using var host = new TestHost();
        var shelf = new Shelf();
        Assert.True(XmlSerializer.Deserialize(Xml.Of("<Shelf><Item number='3' Note='a &lt; b;c'/></Shelf>"), shelf));
        Assert.Equal("a < b;c", shelf[0].Note);

        Assert.Equal("<Shelf><Item Number=\"3\" Note=\"a &lt; b;c\" /></Shelf>", Xml.From(shelf));
        Assert.Equal("", Xml.From(new Shelf()));
    }

    private sealed class Shelf() : EntityList<Item>("Shelf")
    {
        public override IEntity? Allocate(string typeName) => typeName == "Item" ? new Item(0) : null;
    }

    private sealed class Item(int id) : Entity(AttributeNames.Of<Item.Names>()), IChild, IOwnerId<int>, IUserAttributes
    {
        private enum Names
        {
            Number,
        }

        public int Id { get; set; } = id;
        public object? Parent { get; set; }
        public bool IsDisposed { get; private set; }
        public string? Note { get; private set; }

        public override string GetTypeName() => "Item";

        public override void Dispose() => IsDisposed = true;

        public override IEntity Copy(IEntity entity)
        {
            Id = ((Item)entity).Id;
            return this;
        }

        public override bool SetAttribute(int index, IReader buffer) => buffer.Read(out int id) && (Id = id) == id;

        public override bool GetAttribute(int index, IWriter buffer) => buffer.Write(Id);

        public bool TryGetUserAttribute(string name, out string value) => (value = Note ?? "") != "";

        public void SetUserAttribute(string name, string value) => Note = value;

        public bool RemoveUserAttribute(string name) => (Note = null) == null;

        public void RemoveAllUserAttributes() => Note = null;

        public IEnumerator<string> GetUserAttributeEnumerator() => new List<string> { "Note" }.GetEnumerator();

        public int GetUserAttributeCount() => 1;
    }
}

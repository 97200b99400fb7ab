/*
 * Checks that the pool gives nodes with the same shader and pictures one material, tells them when
 * the pictures come, and lets go of everything when the book is closed.
 */
using Playhouse.Books;

namespace Playhouse.Tests.Books;

public sealed class MaterialPoolTests : IDisposable
{
    private readonly OpenBook _book = new();

    public void Dispose() => _book.Dispose();

    [Fact]
    public void Nodes_that_look_alike_share_a_material_and_each_hears_of_its_pictures()
    {
        _book.Folder.Add("fur.webp", PlayedBookFolder.Picture()).Add("shape.webp", PlayedBookFolder.Picture());
        _book.Open(TinyBook.Page([TinyBook.Node(11), TinyBook.Node(12)]));
        _book.Player.project.scenes[1].InitChildren();
        var (pool, cat, dog) = (_book.Player.materialPool, Find(11), Find(12));

        // No shader and "Default" come to the same. The cat's second callback is never heard, as
        // the cat is registered already. The name that the dog gives is handed back to its
        // callback.
        var material = pool.Register(cat, null, "fur", "shape", _ => _book.Listen("cat"))!;
        Assert.Same(material, pool.Register(cat, "Default", "fur", "shape", _ => _book.Listen("cat again")));
        Assert.Same(material, pool.Register(dog, "", "fur", "shape", (_, name) => _book.Listen(name), "dog"));
        // Another shader or a missing second picture leads to another material, and an unknown
        // shader to none.
        Assert.NotSame(material, pool.Register(dog, "Glow", "fur", null, null));
        Assert.NotSame(material, pool.Register(dog, null, "fur", null, null));
        Assert.Null(pool.Register(dog, "Velvet", "fur", null, null));

        _book.Turn(to: 0);
        // Each of the two pictures is told to both nodes, in the order in which they registered.
        Assert.Equal("cat dog cat dog", _book.Heard);
        Assert.Equal("fur", material.GetTexture("_MainTex")?.Name);
        Assert.Equal("shape", material.GetTexture("_SecondTex")?.Name);

        _book.Close();
        Assert.Null(material.GetTexture("_MainTex"));
        Assert.Empty(pool.materials);
    }

    private Node Find(int id) => _book.Player.project.Find<Node>(id)!;
}

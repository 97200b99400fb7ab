using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class WiringTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_parent_is_handed_on_and_taken_without_moving_the_child()
    {
        var basket = _host.Root.Add("Basket", at: (3, 2));
        var apple = _host.Root.Add("Tree", at: (-1, 0)).Add("Apple", at: (0, 4));
        var parents = apple.Add(new DynamicParentSetter());
        var setter = _host.Root.Add(new TransformValueSetter());
        foreach (var parent in (SceneObject[])[basket, _host.Root])
        {
            setter.CacheTransform(parent == basket ? basket.Transform : null);
            setter.SetTransformForTarget(apple);
            parents.SetParentForTarget(apple);
            Assert.Equal((parent, new Vector3(-1, 4)), (apple.Parent, apple.Transform.Position));
        }
        Assert.Throws<InvalidOperationException>(() => setter.SetTransformForTarget(basket));
    }

    [Theory]
    [InlineData("", true, "")]
    [InlineData("++", true, "++")]
    [InlineData("+-+", false, "+-")]
    public void Several_filters_permit_together_and_are_asked_up_to_the_first_that_refuses(string filters, bool permits, string asked)
    {
        var heard = "";
        var filter = new MultiFilter { _filters = [.. filters.Select(mark => new Filter(() => (heard += mark).EndsWith('+')))] };
        Assert.Equal((permits, asked), (filter.IsPermitted(), heard));
    }

    [Theory]
    [InlineData("", false, "")]
    [InlineData("--", false, "--")]
    [InlineData("-+-", true, "-+")]
    public void Any_of_several_filters_can_permit_and_they_are_asked_up_to_the_first_that_does(string filters, bool permits, string asked)
    {
        var heard = "";
        var filter = new MultiAnyFilter { _filters = [.. filters.Select(mark => new Filter(() => (heard += mark).EndsWith('+')))] };
        Assert.Equal((permits, asked), (filter.IsPermitted(), heard));
    }

    [Fact]
    public void Rows_and_columns_are_cut_out_of_a_matrix()
    {
        var matrix = new[,] { { 1, 2, 3 }, { 4, 5, 6 } };
        Assert.Equal([4, 5, 6], matrix.GetRow(1));
        Assert.Equal([3, 6], matrix.GetColumn(2));
        Assert.Throws<IndexOutOfRangeException>(() => matrix.GetRow(2));
    }

    private sealed class Filter(Func<bool> isPermitted) : IFilterBehaviour
    {
        public bool IsPermitted() => isPermitted();
    }
}

namespace Playhouse.Tests.Core;

public sealed class JsonHelperTests
{
    [Fact]
    public void Lists_come_back_from_their_text()
    {
        Assert.Equal("""{"Items":[1,2]}""", JsonHelper.ListToJson([1, 2]));
        Assert.Equal([new Vector2(1, 2)], JsonHelper.ListFromJson<Vector2>(JsonHelper.ToJson([new Vector2(1, 2)])));
    }

    [Theory]
    [InlineData("{}")]
    [InlineData("{\"Items\":[1")]
    public void Text_without_items_is_logged_and_gives_none(string json)
    {
        using var host = new TestHost();
        Assert.Empty(JsonHelper.FromJson<int>(json));
        Assert.Equal([$"Failed to deserialize object: '{json}' type System.Int32"], host.Errors);
    }
}

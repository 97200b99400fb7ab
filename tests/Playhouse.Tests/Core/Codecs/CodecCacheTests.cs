namespace Playhouse.Tests.Core;

public sealed class CodecCacheTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly CacheJsonLoader _cache = new("Advertising");

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Objects_come_back_with_every_digit()
    {
        var saved = new Record
        {
            Id = 123456789,
            Time = 1_700_000_000_123,
            Key = long.MaxValue,
            Share = 0.1f,
            Exact = 0.1 + 0.2,
            Tiny = 0.00001,
            IsNew = true,
            Names = ["é😀", "12"],
            Next = new Record { Id = int.MinValue }
        };
        _cache.SaveDataInCacheFile("banner", saved);
        Assert.Equivalent(saved, Load<Record>("banner").Single(), strict: true);
    }

    [Fact]
    public void Files_of_earlier_versions_hold_single_floats()
    {
        Write("old", BOR.Encode(new Table { { "Id", 1234567f }, { "Share", 0.5f } }));
        var read = Load<Record>("old").Single()!;
        Assert.Equal((1234567, 0.5f), (read.Id, read.Share));
    }

    [Fact]
    public void What_is_no_object_comes_back_as_null()
    {
        _cache.SaveDataInCacheFile("list", new List<int> { 1 });
        Assert.Equal([null], Load<List<int>>("list"));
    }

    [Theory]
    [InlineData("00C1")]
    [InlineData("00C1F801")]
    [InlineData("00C1424964416E")]
    public void A_damaged_file_is_left_out_with_one_line_in_the_log(string bytes)
    {
        Write("damaged", Convert.FromHexString(bytes));
        Assert.Empty(Load<Record>("damaged"));
        Assert.Single(_host.Entries);
        _cache.SaveDataInCacheFile("damaged", new Record());
        Assert.Single(Load<Record>("damaged"));
    }

    [Fact]
    public void Nothing_saved_means_no_call()
    {
        Assert.Empty(Load<Record>("unknown"));
        Assert.Empty(_host.Entries);
    }

    [Fact]
    public void A_key_that_leads_out_of_the_folder_is_refused()
    {
        _cache.SaveDataInCacheFile("../../banner", new Record());
        Assert.Empty(Load<Record>("../../banner"));
        Assert.Equal(2, _host.Entries.Count);
    }

    [Fact]
    public void Only_a_picture_gives_a_texture()
    {
        var path = Path.Combine(Folders.Data, "sun.png");
        Assert.Null(LoadTextureFromCache.GetTextureByPath(""));
        Assert.Null(LoadTextureFromCache.GetTextureByPath(path));
        SafeFile.Write(path, "not found");
        Assert.Null(LoadTextureFromCache.GetTextureByPath(path));
        Assert.Equal(["empty load path", path + " - path doesn't exist"], _host.Entries.Take(2).Select(e => e.Text));
        Assert.Equal(3, _host.Entries.Count(e => e.Level == LogLevel.Warning));

        SafeFile.Write(path, PictureFile.ToPng(new Bitmap(3, 2)));
        var texture = LoadTextureFromCache.GetTextureByPath(path)!;
        Assert.Equal(("LocalTexture", 3, 2), (texture.Name, texture.Width, texture.Height));
    }

    private List<T?> Load<T>(string key)
    {
        List<T?> calls = [];
        _cache.LoadLocalData<T>(key, calls.Add);
        return calls;
    }

    private void Write(string key, byte[] content) => SafeFile.Write(_cache.GetTemporaryCachePathByPlatform(key)!, content);

    private sealed class Record
    {
        public int Id;
        public long Time;
        public long Key;
        public float Share;
        public double Exact;
        public double Tiny;
        public bool IsNew;
        public List<string>? Names;
        public Record? Next;
    }
}

using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

public sealed class StatisticTests : IDisposable
{
    private readonly TestHost _host = new();

    private static string FilePath => Path.Combine(Folders.Data, StatisticManager.FileName);

    public void Dispose() => _host.Dispose();

    [Fact]
    public void It_counts_from_visit_to_visit()
    {
        var first = new StatisticManager();
        Assert.False(first.Load());
        first.IncValue(StatisticKey.Start);
        Assert.True(first.Save());
        Assert.Equal("1\nStart\t1\n", File.ReadAllText(FilePath));

        var second = new StatisticManager();
        Assert.True(second.Load());
        second.IncValue(StatisticKey.Start);
        second.SetValue(StatisticKey.ColorsLevel, 3);

        Assert.Equal((2, 3, 0), (second.GetValue("Start"), second.GetValue(StatisticKey.ColorsLevel), second.GetValue(StatisticKey.Rate)));
        Assert.True(second.Save());
        Assert.Equal("2\nColorsLevel\t3\nStart\t2\n", File.ReadAllText(FilePath));
    }

    [Fact]
    public void A_file_that_cant_be_read_now_is_kept_for_later()
    {
        SafeFile.Write(FilePath, "1\nStart\t7\n");
        var statistics = new StatisticManager();
        using (File.Open(FilePath, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
            Assert.False(statistics.Load());
        statistics.IncValue(StatisticKey.Start);
        Assert.True(statistics.Save());

        Assert.Equal(["1\nStart\t1\n", "1\nStart\t7\n"], Directory.GetFiles(Folders.Data).Order().Select(File.ReadAllText));
    }
}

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
        first.Save();
        Assert.Equal("1\nStart\t1\n", SafeFile.ReadText(FilePath));

        var second = new StatisticManager();
        Assert.True(second.Load());
        second.IncValue(StatisticKey.Start);
        second.SetValue(StatisticKey.ColorsLevel, 3);

        Assert.Equal((2, 3, 0), (second.GetValue("Start"), second.GetValue(StatisticKey.ColorsLevel), second.GetValue(StatisticKey.Rate)));
        second.Save();
        Assert.Equal("2\nColorsLevel\t3\nStart\t2\n", SafeFile.ReadText(FilePath));
    }

    [Fact]
    public void A_file_that_cant_be_read_now_is_kept_for_later()
    {
        SafeFile.Write(FilePath, "1\nStart\t7\n");
        var statistics = new StatisticManager();
        using (File.Open(FilePath, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
            Assert.False(statistics.Load());
        statistics.IncValue(StatisticKey.Start);
        statistics.Save();

        Assert.Equal("1\nStart\t1\n", SafeFile.ReadText(FilePath));
        Assert.Equal("1\nStart\t7\n", SafeFile.ReadText(FilePath + ".damaged-1"));
    }
}

/*
 * Checks that a registered configuration is made once per host and shared by whoever asks, so that
 * changes last only until the host is gone.
 */
namespace Stage.Tests;

public sealed class ConfigurationTests
{
    [Fact]
    public void All_share_one_configuration_whose_changes_last_for_the_run()
    {
        for (var run = 0; run < 2; run++)
        {
            using var host = new TestHost();
            Configurations.Register("boats/Harbor", () => new Harbor());

            // OnLoad has made it 3, and this makes it 4. The next Get must return the same object,
            // and the second run must again end at 4, not 5.
            Configurations.Get<Harbor>("boats/Harbor")!.Boats++;

            var harbor = Configurations.Get<Harbor>("boats/Harbor")!;
            Assert.Equal((4, "Harbor"), (harbor.Boats, harbor.Name));
            Assert.Null(Configurations.Get<Harbor>("boats/Lighthouse"));
            Assert.Equal("No Harbor is registered as \"boats/Lighthouse\"", Assert.Single(host.Errors));
        }
    }

    private sealed class Harbor : Configuration
    {
        public int Boats { get; set; }

        protected internal override void OnLoad() => Boats += 3;
    }
}

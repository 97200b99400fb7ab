using Director;
using Playhouse.Services;
using Playhouse.Shell;
using Playhouse.Tests.Shell;

namespace Playhouse.Tests.Publishing;

public sealed class ConnectedPlayTests : IDisposable
{
    private const string Pack = "cooking";

    private readonly PublisherSetup _publisher = new(GamesType.Cooking);
    private readonly RunningApp _app;

    public ConnectedPlayTests() => _app = new RunningApp { Publisher = _publisher };

    public void Dispose()
    {
        _app.Dispose();
        _publisher.Dispose();
    }

    [Fact]
    public void A_family_downloads_a_game_and_plays_it_offline_too()
    {
        _app.Start(isAccepted: false);
        _app.Play(Doruz.SyncDelay + 2);
        Assert.Empty(_publisher.Server.Asked);

        _app.Tap("Accept");
        AwaitServer();
        Download();
        _app.Enter(GamesType.Cooking);
        _app.GoHome();

        _publisher.Server.On("generate_204").Answers(500);
        var asked = _publisher.Server.Asked.Count;
        _app.Start();
        _app.Enter(GamesType.Cooking);
        Assert.All(_publisher.Server.Asked.Skip(asked), request => Assert.Equal("generate_204", request.Path));
        Assert.Empty(_app.Host.Errors);
    }

    private void AwaitServer() => _app.PlayUntil(() => KelvoServerPrefs.ContentAssetsStoragePath != "");

    private void Download()
    {
        _app.TurnWheelTo(GamesType.Cooking);
        _app.Tap($"{GamesType.Cooking}");
        _app.PlayUntil(() => ContentPackDownloader.Instance!.GetItemState(Pack) == GameState.Complete, seconds: 60);
        Assert.True(_app.IsIn(GlobalSceneManager.Menu));
    }
}

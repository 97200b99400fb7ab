/*
 * Checks the small publisher's server that other tests rely on, by sending it real requests from a
 * test host. Ask builds a request, adds certificate, cookie and range as wanted, and returns it
 * finished, so that status, headers, bytes or error can be read at once. Asking for user/ident
 * gives the cookie that the store and the accounts need. Tests change the server through On, Books
 * and Identity, and look in Asked for what it has heard.
 */
using System.Security.Cryptography.X509Certificates;
using System.Text;
using System.Text.Json;
using Playhouse.Services;
using Playhouse.Tests.Books.Bookmaking;
using StandIn;

namespace Playhouse.Tests.Publishing;

public sealed class PublisherServerTests : IDisposable
{
    private const string Ident = """{"storeKey":"playhouse","androidId":"a device"}""";

    private readonly string _packs = Directory.CreateTempSubdirectory("packs-").FullName;
    private readonly PublisherServer _server;
    private readonly TestHost _host;
    private readonly X509Certificate2 _certificate;

    public PublisherServerTests()
    {
        _server = new PublisherServer(_packs);
        // The host must trust the root of this very server, so the server has to exist first.
        _host = new TestHost(new HostOptions { TrustedRoot = _server.Root });
        _certificate = X509CertificateLoader.LoadPkcs12FromFile(_server.ClientCertificate, _server.Settings["client-certificate-password"]);
    }

    public void Dispose()
    {
        _host.Dispose();
        _certificate.Dispose();
        // Stopped before its folder of packs is deleted.
        _server.Dispose();
        Directory.Delete(_packs, recursive: true);
    }

    [Fact]
    public void Only_a_device_with_certificate_and_cookie_gets_answers()
    {
        // Even the request that hands out the cookie needs the certificate. The next one has the
        // certificate but no cookie.
        Assert.Equal(403, Ask("v1/user/ident", Ident, isCertified: false).Status);
        Assert.Equal(403, Ask("v1/store/state").Status);

        var cookie = Ask("v1/user/ident", Ident).Header("Set-Cookie")!;

        Assert.Contains("StoreVersions", Ask("v1/store/state", cookie: cookie).Text);
        Assert.Equal(403, Ask("v1/store/state", cookie: cookie, isCertified: false).Status);
        // Refused requests are recorded too, with the "v1/" cut off the path.
        Assert.Equal(new AskedRequest("GET", "store/state", "", cookie, HasCertificate: false), _server.Asked[^1]);
    }

    [Fact]
    public void A_pack_comes_whole_or_from_anywhere_in_it()
    {
        File.WriteAllText(Path.Combine(_packs, "bear.pack"), "0123456789");

        var whole = Ask("packs/bear.pack");
        Assert.Equal(("0123456789", "10"), (whole.Text, whole.Header("Content-Length")));
        // An open range runs to the end: from byte 6 of ten, four are left.
        Assert.Equal("6789", Ask("packs/bear.pack", range: "bytes=6-").Text);
        Assert.Equal(404, Ask("packs/../bear.pack").Status);
    }

    [Fact]
    public void It_breaks_off_and_mends_as_a_test_wants()
    {
        File.WriteAllBytes(Path.Combine(_packs, "bear.pack"), new byte[100_000]);
        // On returns the behavior itself, so it can be changed later without naming the path
        // again.
        var behaviour = _server.On("packs").CutsAfter(60_000);

        Assert.StartsWith("Failed to receive data", Ask("packs/bear.pack").Error);

        behaviour.AnswersWell();
        Assert.Null(Ask("packs/bear.pack").Error);

        _server.On("packs").Answers(500, "no");
        // "is var" fits whatever comes, so the 0 is never used. It names the answer, so that
        // status and text come from a single request.
        Assert.Equal((500, "no"), (Ask("packs/bear.pack") is var answer ? answer.Status : 0, answer.Text));
    }

    [Fact]
    public void Its_catalogue_has_the_apps_own_books_and_six_to_download()
    {
        var catalogue = Catalogue();
        long[] own = [.. WrittenBooks.All.Select(book => (long)book.Number).Order()], served = [11, 12, 13, 14, 15, 16];

        Assert.Equal([.. own, .. served], catalogue.Projects!.Select(book => book.ID));
        Assert.Equal([.. WrittenBooks.InNook, .. served], catalogue.StoreCollections![0].Projects!.Select(book => book.ID));
        // The app's own books come first and have no location, as there is nothing to download for
        // them.
        Assert.All(catalogue.Projects!.Take(own.Length), book => Assert.Null(book.Assets!.Single().Location));
        // Locations are full addresses. Address and slash are cut off, because Ask puts them in
        // front again.
        Assert.All(catalogue.Projects!.Skip(own.Length).SelectMany(book => book.Assets!.Concat(book.Covers!)), file =>
            Assert.NotEmpty(Ask(file.Location![(_server.Address.Length + 1)..], range: "bytes=0-99").Bytes));
        Assert.Equal(404, Ask("books/16-de.zip").Status);

        _server.Books[12].UpdatedAt += TimeSpan.FromDays(1);
        // The served books share one date until book 12 is moved on by a day, which makes two.
        Assert.Equal(2, Catalogue().Projects!.Skip(own.Length).Select(book => book.Assets![0].UpdatedAt).Distinct().Count());
    }

    /// <summary>
    /// Both ends of a range count, so 0-2048 is 2049 bytes. The last range reaches past the end and
    /// is cut at byte 2499999: 2500000 - 2097152 = 402848.
    /// </summary>
    [Theory]
    [InlineData("bytes=0-2048", 2049, "bytes 0-2048/")]
    [InlineData("bytes=1048576-2097151", 1048576, "bytes 1048576-2097151/")]
    [InlineData("bytes=2097152-3145727", 402848, "bytes 2097152-2499999/")]
    public void A_book_comes_in_pieces(string range, int length, string told)
    {
        _server.Books[11].Archive = new byte[2_500_000];

        // The index doesn't influence which bytes come; it is just recorded with the request.
        var piece = Ask("books/11-en.zip?index=7", range: range);

        Assert.Equal((206, length, $"{told}2500000"), (piece.Status, piece.Bytes.Length, piece.Header("Content-Range")));
        Assert.Equal(("books/11-en.zip", "?index=7", range), (_server.Asked[^1].Path, _server.Asked[^1].Query, _server.Asked[^1].Range));
    }

    [Fact]
    public void Single_pieces_of_a_book_can_come_wrong()
    {
        _server.Books[11].Archive = new byte[5000];
        WebRequest Piece(int index) => Ask($"books/11-en.zip?index={index}", range: $"bytes={index}-{index + 999}");

        // Behavior set for a path with its query applies to that piece alone, so the piece at 0
        // still comes right.
        _server.On("books/11-en.zip?index=1000").IgnoresRanges();
        _server.On("books/11-en.zip?index=2000").ShiftsRanges(bytes: 10);
        _server.On("books/11-en.zip?index=3000").Alters(position: 7);

        Assert.Equal((206, 1000), (Piece(0).Status, Piece(0).Bytes.Length));
        Assert.Equal((200, 5000), (Piece(1000).Status, Piece(1000).Bytes.Length));
        Assert.Equal("bytes 2010-3009/5000", Piece(2000).Header("Content-Range"));
        // The archive is all zeros, so the first 0xFF is the altered byte.
        Assert.Equal(7, Piece(3000).Bytes.IndexOf((byte)0xFF));
    }

    /// <summary>
    /// 1201 answers an unknown address, 1202 a wrong password and 1203 signing up with an address
    /// already taken. Success answers with the address itself.
    /// </summary>
    [Theory]
    [InlineData("login", "nobody@example.org", "walnut", "1201")]
    [InlineData("login", PublisherServer.KnownEmail, "walnut", "1202")]
    [InlineData("signup", PublisherServer.KnownEmail, "walnut", "1203")]
    [InlineData("login", PublisherServer.KnownEmail, PublisherServer.KnownPassword, PublisherServer.KnownEmail)]
    [InlineData("signup", "new@example.org", "walnut", "new@example.org")]
    public void Accounts_are_known_by_address_and_password(string way, string email, string password, string answer)
    {
        var cookie = Ask("v1/user/ident", Ident).Header("Set-Cookie")!;

        var reply = Ask($"v1/account/{way}", $$"""{"email":"{{email}}","password":"{{password}}"}""", cookie);

        Assert.Contains(answer, reply.Text);
        // An "@" marks the rows that succeed. After those, and not after the others, the same
        // cookie must lead to the account.
        Assert.Equal(answer.Contains('@'), Ask("v1/user/info", cookie: cookie).Text.Contains(email));
    }

    [Fact]
    public void Each_promoted_app_has_its_pictures()
    {
        using var document = JsonDocument.Parse(Ask("promotions.json").Bytes);
        string[] pictures =
        [
            .. from app in document.RootElement.GetProperty("adContainers").EnumerateArray()
               from image in app.GetProperty("images").EnumerateArray()
               select image.GetProperty("imagePath").GetString()
        ];

        Assert.Equal(18, pictures.Length);
        Assert.All(pictures, picture => Assert.Equal("image/png", Ask(picture[(_server.Address.Length + 1)..]).Header("Content-Type")));
    }

    [Theory]
    [InlineData(Identity.Foreign)]
    [InlineData(Identity.Expired)]
    [InlineData(Identity.Misnamed)]
    public void A_server_that_is_not_the_right_one_hears_nothing(Identity identity)
    {
        // The client still trusts the same root, so it must break off by itself before it sends
        // anything, which is why Asked stays empty.
        _server.Identity = identity;

        Assert.StartsWith("Failed to receive data", Ask("v1/user/ident", Ident).Error);
        Assert.Empty(_server.Asked);
    }

    /// <summary>
    /// Fetches a new cookie and the catalogue as it is now, so a second call sees changes made to
    /// Books in between.
    /// </summary>
    private StoreData Catalogue()
    {
        var cookie = Ask("v1/user/ident", Ident).Header("Set-Cookie")!;
        return JsonSerializer.Deserialize<GenericResponse<StoreData>>(Ask("v1/store/state", cookie: cookie).Text)!.Data!;
    }

    private WebRequest Ask(string path, string? body = null, string cookie = "", string range = "", bool isCertified = true)
    {
        var request = new WebRequest($"{_server.Address}/{path}", body == null ? "GET" : "POST")
        {
            Headers = { ["Cookie"] = cookie },
            Body = body == null ? null : Encoding.UTF8.GetBytes(body),
            Certificate = isCertified ? _certificate : null,
        };
        if (range != "")
            request.Headers["Range"] = range;
        // Keeps the host going until the request is done, so callers need not wait.
        SmallServer.Finish(_host, request.Send());
        return request;
    }
}

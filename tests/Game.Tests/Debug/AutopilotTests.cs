/*
 * Runs the automatic player on a small board and checks what it writes to its report, then checks
 * the parts that send reports to a server. Begin starts it on a temporary folder, the tests cause
 * changes or errors, and a further frame lets it notice them before Faults reads the file. The
 * sending tests use a recording handler in place of the network.
 */
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Engine;
using Tests;
using varnholt.Autopilot;

namespace Game.Tests;

/// <summary>The automatic player notices what a person would complain about, and only that.</summary>
public sealed class AutopilotTests : BoardWorld
{
    /// <summary>
    /// The test framework builds a new object for each test, so each has a folder and report of its
    /// own.
    /// </summary>
    readonly TemporaryFolder folder = new();

    public AutopilotTests() => Open(Level("C|A|T", "ACT|CAT"));

    ScriptSource Begin()
    {
        var steps = AutopilotManager.Begin(folder.Path, seconds: 60);
        Frame(2);
        return steps;
    }

    /// <summary>
    /// Read from disk at each use. No file means that nothing has been reported, so it counts as
    /// empty text.
    /// </summary>
    string Faults => AutopilotReport.FileIn(folder.Path) is var file && File.Exists(file) ? File.ReadAllText(file) : "";

    [Fact]
    public void Paid_and_charged_balances_have_a_reason()
    {
        Begin();
        Currency.Coins.Pay(50, "Gift");
        Assert.True(Currency.Coins.TryCharge(20, "Hint"));
        // Even a payment below zero has a reason, and so isn't a fault.
        Currency.Gems.Pay(-1000, "Storm");
        Frame();
        Assert.Equal("", Faults);
    }

    [Fact]
    public void A_balance_that_just_changes_is_reported_once()
    {
        Begin();
        Currency.Coins.Pay(50, "Gift");
        Frame();
        var before = Currency.Coins.Balance;
        // Set changes the balance without a reason, twice in two frames. Only the first may be
        // reported, or one cause would fill the report.
        for (var i = 1; i < 3; i++)
        {
            Currency.Coins.Set(before + i);
            Frame();
        }
        Assert.Contains($"1. credits went from {before} to {before + 1} without being paid or charged; the last changes were +50 for Gift", Faults);
        Assert.DoesNotContain("2. ", Faults);
    }

    [Fact]
    public void Errors_are_reported_with_the_steps_before_them()
    {
        var steps = Begin();
        // A step is taken before the error, so that the report has something to list as leading up
        // to it. The exception must still be reported although Errors is emptied before the next
        // frame.
        Assert.True(steps.TryTake(out var step));
        Log.Exception(new InvalidOperationException("broken"));
        Errors.Clear();
        Frame();
        Assert.Contains("1. Exception: InvalidOperationException: broken", Faults);
        Assert.Contains(step, Faults);
    }

    /// <summary>
    /// Answers each request with OK and records path and body in the order of arrival, so that
    /// batching can be checked without a network.
    /// </summary>
    sealed class Server : HttpMessageHandler
    {
        public List<(string Path, string Body)> Calls { get; } = [];

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellation)
        {
            Calls.Add((request.RequestUri!.AbsolutePath, await request.Content!.ReadAsStringAsync(cancellation)));
            return new(System.Net.HttpStatusCode.OK);
        }
    }

    [Fact]
    public void Events_are_sent_in_batches_and_errors_at_once()
    {
        var server = new Server();
        using (var requester = new AutopilotRequester(new() { serverUrl = "https://reports.example", accessValue = "abc" }, server))
        {
            var tracker = new AutopilotTracker(requester);
            // Eleven events fill a batch, which is sent as the first call. The next one waits
            // until the error, which sends the screenshot first and then the waiting event
            // together with the error.
            for (var i = 0; i < 11; i++)
                tracker.TrackButtonPressed("/Play", i);
            tracker.TrackButtonPressed("/Home", 1);
            tracker.TrackError("broken", [1, 2, 3]);
        }
        Assert.Equal(["/api/automated_tests/events", "/api/automated_tests/screenshots", "/api/automated_tests/events"], server.Calls.Select(call => call.Path));
        // Splitting gives one piece more than there are matches, hence the subtraction.
        Assert.Equal(11, server.Calls[0].Body.Split("auto_breadcrumb").Length - 1);
        Assert.Contains("/Home", server.Calls[2].Body);
        Assert.Contains("auto_errors", server.Calls[2].Body);
        Assert.All(server.Calls, call => Assert.Contains("abc", call.Body));
    }

    [Fact]
    public void Only_the_server_with_the_known_key_gets_reports()
    {
        // Both certificates carry the same name and differ only in their keys, so a match can come
        // from the key alone. An empty expected key must match nothing, and settings with a plain
        // http address give no requester.
        var (ours, theirs) = (Certificate(), Certificate());
        var key = Convert.ToBase64String(ours.PublicKey.ExportSubjectPublicKeyInfo());
        Assert.True(AutopilotRequester.ValidateCertificate(ours, key));
        Assert.False(AutopilotRequester.ValidateCertificate(theirs, key));
        Assert.False(AutopilotRequester.ValidateCertificate(ours, ""));
        Assert.Null(AutopilotRequester.Create(new() { serverUrl = "http://reports.example" }));

        static X509Certificate2 Certificate()
        {
            using var key = RSA.Create(2048);
            return new CertificateRequest("CN=test", key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1).CreateSelfSigned(DateTimeOffset.UtcNow, DateTimeOffset.UtcNow.AddDays(1));
        }
    }

    public override void Dispose()
    {
        // The world ends first, since the automatic player running in it writes to the folder.
        base.Dispose();
        folder.Dispose();
    }
}

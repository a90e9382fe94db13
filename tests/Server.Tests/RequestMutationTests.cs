using System.Net.Http.Headers;

namespace Server.Tests;

/// <summary>Requests that a broken or malicious game could send.</summary>
public sealed class RequestMutationTests : ServerWorld
{
    const int Count = 5000;

    static readonly (HttpMethod Method, string Path, string Body)[] requests =
    [
        (HttpMethod.Put, "/api/users/1", """{"received":[1,2],"user":{"level":"3","total_purchase":"0.5","credits":"500","name":"Zoë 🦊","ab_next_lvl":"4"}}"""),
        (HttpMethod.Post, "/api/imports/1/login", """{"email":"anna@example.org"}"""),
        (HttpMethod.Put, "/api/imports/1/verification", """{"code":"12345","email":"anna@example.org"}"""),
        (HttpMethod.Post, "/api/requests", """{"game":"Tandrel","events":[{"method":"GET","url":"http://x/api/y","params":"{}","duration_ms":12,"response_code":200,"success":true}]}"""),
    ];

    [Fact]
    public async Task The_server_answers_whatever_it_is_asked()
    {
        using var client = new HttpClient { BaseAddress = new(Server.Url) };
        client.DefaultRequestHeaders.Authorization = new("Bearer", App.ApiRequester!.Secret);
        var mutation = new Mutation(seed: 3);
        for (var i = 0; i < Count; i++)
        {
            var (method, path, body) = requests[i % requests.Length];
            var sent = mutation.Of(body);
            using var request = new HttpRequestMessage(method, path) { Content = new StringContent(sent, new MediaTypeHeaderValue("application/json")) };
            using var answer = await client.SendAsync(request);
            Assert.True(answer.IsSuccessStatusCode && (await answer.Content.ReadAsStringAsync()).StartsWith("{\"success\":"), $"{(int)answer.StatusCode} for {method} {path} {sent}");
        }
    }
}

using Jint;
using Jint.Runtime;

namespace Movra.Tests;

/// <summary>The local server sends no e-mails, so the module runs here by itself, with one account and a mailbox.</summary>
public sealed class PasswordResetTests
{
    const string Surroundings = """
        var anna = "11111111-1111-1111-1111-111111111111", address = "anna@example.com", password = "old", mail = "";
        var signedIn = true, ids = 0, now = 0, store = {};
        var env = { MAIL_URL: "mail", PUBLIC_URL: "server" };
        var place = entry => entry.collection + entry.key + entry.userId;
        var nk = {
          uuidv4: () => "id" + ++ids, sha256Hash: text => "hash of " + text, usersGetId: ids => [{ userId: ids[0] }],
          accountGetId: () => ({ email: address }),
          storageRead: keys => keys.map(key => store[place(key)]).filter(Boolean),
          storageWrite: entries => entries.forEach(entry => store[place(entry)] = entry),
          storageDelete: keys => keys.forEach(key => delete store[place(key)]),
          httpRequest: (url, method, headers, body) => (mail = JSON.parse(body).text, { code: 200 }),
          sessionLogout: () => signedIn = false, streamUserList: () => [],
          linkEmail: (user, email, word) => password = word
        };
        Date.now = () => now;
        var open = code => rpcFinishPasswordReset({ queryParams: { user: [anna], code: [code] } }, null, nk, "");
        nk.storageWrite([stored("Emails", "hash of anna@example.com", SYSTEM_USER, { userId: anna }, 0)]);
        rpcSendPasswordReset({ env }, null, nk, '{"email":"Anna@example.com"}');
        var code = mail.split("&code=")[1];
        """;

    readonly Engine module = ModuleAlone.Load(Surroundings);

    string Password => module.GetValue("password").AsString();

    [Fact]
    public void The_link_in_the_mail_gives_a_new_password_once()
    {
        var page = module.Evaluate("open(code)").AsString();
        Assert.NotEqual("old", Password);
        Assert.EndsWith(Password, page);
        Assert.False(module.GetValue("signedIn").AsBoolean());
        Assert.Throws<JavaScriptException>(() => module.Execute("open(code)"));
    }

    [Theory]
    [InlineData("open('a guess')")]
    [InlineData("now += 61 * MINUTE; open(code)")]
    [InlineData("address = 'new@example.com'; open(code)")]
    public void A_wrong_or_old_link_changes_nothing(string attempt)
    {
        Assert.Equal("This link is no longer valid.", Assert.Throws<JavaScriptException>(() => module.Execute(attempt)).Message);
        Assert.Equal("old", Password);
    }
}
